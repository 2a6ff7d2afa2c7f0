/*
 * Finds the user's preferred language as a raw code and turns such a code into an English language
 * name. The code comes from a system call on Windows and macOS and from environment variables
 * elsewhere; the two native paths give an empty text when their calls fail. Passing that on to the
 * naming step is harmless, since it answers "Unknown" for whatever it has no case for.
 */
using System;
using System.Linq;
using System.Runtime.InteropServices;

namespace Platform.Devices;

/// <summary>Asks the operating system for its language: the program itself is built without cultures.</summary>
public static partial class SystemLanguage
{
    const string MacTexts = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";
    const uint Utf8 = 0x08000100;

    /// <summary>Such as "zh-Hans-CN", "de_DE.UTF-8" or "C"; empty when it doesn't tell.</summary>
    public static string Code()
    {
        if (OperatingSystem.IsWindows()) return OfWindows();
        if (OperatingSystem.IsMacOS()) return OfMac();
        // The first variable that isn't empty wins, in the order in which POSIX ranks them: LC_ALL
        // overrides the other two, and LANG is only the fallback.
        return new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(v => !string.IsNullOrEmpty(v)) ?? "";
    }

    public static string Name(string code)
    {
        // "zh_TW.UTF-8" becomes "zh", "TW", "UTF", "8": the language comes first, and script or
        // region is looked for anywhere behind it. The comparison minds upper and lower case.
        var parts = code.Split('_', '-', '.', '@');
        return parts[0] switch
        {
            "zh" when parts.Intersect(["Hant", "TW", "HK", "MO"]).Any() => "ChineseTraditional",
            "zh" when parts.Intersect(["Hans", "CN", "SG"]).Any() => "ChineseSimplified",
            "zh" => "Chinese",
            "en" => "English", "ja" => "Japanese", "ko" => "Korean", "de" => "German", "fr" => "French", "es" => "Spanish", "it" => "Italian",
            "pt" => "Portuguese", "ru" => "Russian", "th" => "Thai", "vi" => "Vietnamese", "id" => "Indonesian", "tr" => "Turkish", "ar" => "Arabic",
            _ => "Unknown",
        };
    }

    static unsafe string OfWindows()
    {
        const uint ByName = 8, Longest = 512;
        // Goes in as the room in the buffer, counted in characters, and comes back as what was
        // used.
        uint count, length = Longest;
        var names = stackalloc char[(int)Longest];
        // The buffer holds a list of names, each ended by a zero; the string stops at the first
        // zero and so takes only the most preferred one.
        return GetUserPreferredUILanguages(ByName, &count, names, &length) != 0 && count > 0 ? new(names) : "";
    }

    static unsafe string OfMac()
    {
        const int Longest = 64;
        var languages = CFLocaleCopyPreferredLanguages();
        var text = stackalloc byte[Longest];
        // The order matters: the first entry may be fetched only from a list that exists and isn't
        // empty. A code that doesn't fit into the buffer with its closing zero counts as unknown.
        var isKnown = languages != 0 && CFArrayGetCount(languages) > 0 && CFStringGetCString(CFArrayGetValueAtIndex(languages, 0), text, Longest, Utf8) != 0;
        // A list from a Copy function belongs to the caller, while its entries are only borrowed;
        // the text is therefore copied out before the release.
        if (languages != 0) CFRelease(languages);
        return isKnown ? Marshal.PtrToStringUTF8((nint)text)! : "";
    }

    [LibraryImport("kernel32")] private static unsafe partial int GetUserPreferredUILanguages(uint flags, uint* count, char* names, uint* length);
    [LibraryImport(MacTexts)] private static partial nint CFLocaleCopyPreferredLanguages();
    [LibraryImport(MacTexts)] private static partial nint CFArrayGetCount(nint array);
    [LibraryImport(MacTexts)] private static partial nint CFArrayGetValueAtIndex(nint array, nint index);
    [LibraryImport(MacTexts)] private static unsafe partial byte CFStringGetCString(nint text, byte* buffer, nint length, uint encoding);
    [LibraryImport(MacTexts)] private static partial void CFRelease(nint value);
}
