namespace HotFix;

public enum CacheType { NORMAL = 0, DEPENDENCIES = 1, ALWAYS_CACHE = 2 }
