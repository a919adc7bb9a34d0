using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Orvex;

internal sealed unsafe class SdlDevice(SDL_Window* window) : Device
{
    /// <summary>What a screen without scaling counts as.</summary>
    private const float PlainDensity = 96;

    public override bool hasWindow => true;
    public override float density => SDL_GetWindowDisplayScale(window) * PlainDensity;

    public override SystemLanguage systemLanguage
    {
        get
        {
            using var locales = SDL_GetPreferredLocales();
            if (locales is not { Count: > 0 })
                return SystemLanguage.Other;
            var first = locales[0];
            return ParseLanguage(
                Marshal.PtrToStringUTF8((nint)first.language) ?? "", Marshal.PtrToStringUTF8((nint)first.country) ?? "");
        }
    }

    public override bool staysAwake
    {
        get => !SDL_ScreenSaverEnabled();
        set
        {
            if (value)
                SDL_DisableScreenSaver();
            else
                SDL_EnableScreenSaver();
        }
    }

    public override string clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public override void AskForAttention() => SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);

    protected override bool Open(string address) => SDL_OpenURL(address);
}
