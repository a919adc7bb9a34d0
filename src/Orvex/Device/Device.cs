using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvex;

public enum SystemLanguage
{
    Other, English, German, Spanish, French, Italian, Japanese, Korean, Portuguese, Russian,
    Chinese, ChineseSimplified, ChineseTraditional,
}

/// <summary>
/// What the game can know and ask of the machine it runs on. This one has no screen of its own and changes nothing
/// outside the game; a window brings the real one.
/// </summary>
public class Device
{
    public const string Ios = "iOS";
    public const string Android = "Android";

    /// <summary>Can be set, to see on a desktop what the game does on a phone.</summary>
    public string platform { get; set; } = "Headless";

    public bool isIos => platform == Ios;
    public bool isAndroid => platform == Android;
    public string model => $"{platform} {RuntimeInformation.OSArchitecture}";
    public string operatingSystem => RuntimeInformation.OSDescription;
    public string id { get; set; } = "";
    public virtual bool hasWindow => false;
    public virtual SystemLanguage systemLanguage { get; init; } = SystemLanguage.English;

    /// <summary>Dots per inch.</summary>
    public virtual float density { get; init; } = 96;

    /// <summary>Keeps the screen from going dark.</summary>
    public virtual bool staysAwake { get; set; }

    public virtual string clipboard { get; set; } = "";

    /// <summary>No desktop has one.</summary>
    public virtual bool hasGyroscope { get; init; }
    public virtual bool isGyroscopeOn { get; set; }

    /// <summary>Where down is for the device, 1 long.</summary>
    public virtual Vector3 gravity { get; set; } = new(0, -1, 0);

    /// <summary>Nothing below the screen's edges is cut off: a desktop window shows all of itself.</summary>
    public Rect GetSafeArea(Vector2 screenSize) => new(Vector2.Zero, screenSize);

    /// <summary>Opens a page in the system's browser; false for anything but a web address.</summary>
    public bool OpenAddress(string address)
        => Uri.TryCreate(address, UriKind.Absolute, out var uri)
        && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps)
        && Open(uri.AbsoluteUri);

    /// <summary>Makes the window stand out until the player turns to it.</summary>
    public virtual void AskForAttention() { }

    protected virtual bool Open(string address) => true;

    /// <summary>From the two parts of a language tag such as pt-BR.</summary>
    internal static SystemLanguage ParseLanguage(string language, string country) => language.ToLowerInvariant() switch
    {
        "en" => SystemLanguage.English,
        "de" => SystemLanguage.German,
        "es" => SystemLanguage.Spanish,
        "fr" => SystemLanguage.French,
        "it" => SystemLanguage.Italian,
        "ja" => SystemLanguage.Japanese,
        "ko" => SystemLanguage.Korean,
        "pt" => SystemLanguage.Portuguese,
        "ru" => SystemLanguage.Russian,
        "zh" => country.ToUpperInvariant() switch
        {
            "CN" or "SG" => SystemLanguage.ChineseSimplified,
            "TW" or "HK" or "MO" => SystemLanguage.ChineseTraditional,
            _ => SystemLanguage.Chinese,
        },
        _ => SystemLanguage.Other,
    };
}
