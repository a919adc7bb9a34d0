using Client.Core.Examples;
using Client.PlatformOrvex;
using Orvex;
using LanguageKey = QuarnMobile.Localization.Config.LanguageKey;

internal static class GalleryCommand
{
    public const string Folder = "artifacts/gallery";

    public static void Run(string word, LanguageKey language)
    {
        var engine = new Engine { isEditor = true };
        engine.log.onLine += GameCommand.Print;
        Content.AddTo(engine);
        Content.UseTexts(language);
        using var stage = new MenuStage(engine);
        Console.WriteLine($"{new Gallery(engine, Folder, stage).Draw(word)} pictures in {Folder}");
    }
}
