package com.orvane.webstorage

import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What web pages have stored on the phone outlives a private page on Android. */
class WebStorageModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebStorage")

    AsyncFunction("clear") {
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)
  }
}
