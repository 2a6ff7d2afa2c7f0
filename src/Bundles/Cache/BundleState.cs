namespace HotFix;

public enum BundleState { NULL = 0, LOADING = 1, LOADED = 2, WAIT_UNLOAD = 3, UNLOADED = 4 }
