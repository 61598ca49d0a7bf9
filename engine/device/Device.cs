using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace LateInnings.Engine;

/// <summary>What only the program around the game can do. Without a window the defaults hold.</summary>
public interface IDeviceHost
{
    /// <summary>Keeps the display from going dark while nobody touches anything.</summary>
    void KeepAwake(bool awake)
    {
    }

    /// <summary>Ends the program. Without a window there is nothing to end.</summary>
    void Quit()
    {
    }
}

/// <summary>The machine and the system that the game runs on.</summary>
public static class Device
{
    private static readonly HeadlessHost s_headless = new();
    private static string? s_country;

    public static IDeviceHost Host { get; set; } = s_headless;

    /// <summary>Language and region of the system. The game's own texts, numbers and dates never follow it.</summary>
    public static CultureInfo Culture { get; } = CultureInfo.CurrentCulture;

    /// <summary>The machine has hardly any memory left.</summary>
    public static Signal LowMemory { get; } = new();

    /// <summary>The player's language as the system has it, such as "en" or "zh-Hant".</summary>
    public static string Language
    {
        get
        {
            var culture = CultureInfo.CurrentUICulture;
            if (culture.TwoLetterISOLanguageName != "zh")
            {
                return culture.TwoLetterISOLanguageName;
            }

            return culture.Name.Contains("Hant") || culture.Name is "zh-TW" or "zh-HK" or "zh-MO" ? "zh-Hant" : "zh-Hans";
        }
    }

    /// <summary>Two letters of the player's country, empty when the system names none. The program can be told another.</summary>
    public static string Country
    {
        get => s_country ?? (Culture.IsNeutralCulture || Culture.Name == ""
            || new RegionInfo(Culture.Name).TwoLetterISORegionName is not { Length: 2 } region ? "" : region);
        set => s_country = value;
    }

    public static string Model => RuntimeInformation.OSArchitecture.ToString();

    public static string System => RuntimeInformation.OSDescription;

    public static string Version { get; } = typeof(Device).Assembly.GetName().Version?.ToString(3) ?? "0.0.0";

    /// <summary>Room left for downloads, in millions of bytes.</summary>
    public static long FreeMegabytes
    {
        get
        {
            try
            {
                return new DriveInfo(DataFolder.Path).AvailableFreeSpace / 1_000_000;
            }
            catch (Exception error) when (error is IOException or ArgumentException or UnauthorizedAccessException)
            {
                Log.Warn($"can't tell the free room of {DataFolder.Path}: {error.Message}");
                return long.MaxValue;
            }
        }
    }

    /// <summary>Opens a page in the player's browser. Only http and https: any other link could start a program.</summary>
    public static bool OpenPage(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" && Open(uri.AbsoluteUri);

    /// <summary>Begins a mail in the player's own program.</summary>
    public static bool WriteMail(string to, string subject, string body) =>
        Open($"mailto:{Uri.EscapeDataString(to).Replace("%40", "@")}?subject={Uri.EscapeDataString(subject)}"
            + $"&body={Uri.EscapeDataString(body)}");

    private static bool Open(string link)
    {
        if (ReferenceEquals(Host, s_headless))
        {
            Log.Info($"without a window nothing opens {link}");
            return false;
        }

        try
        {
            using var opened = Process.Start(new ProcessStartInfo(link) { UseShellExecute = true });
            return true;
        }
        catch (Exception error) when (error is InvalidOperationException or PlatformNotSupportedException
            or global::System.ComponentModel.Win32Exception)
        {
            Log.Warn($"nothing here opens {link}: {error.Message}");
            return false;
        }
    }

    private sealed class HeadlessHost : IDeviceHost;
}
