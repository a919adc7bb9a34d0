using System.Numerics;
using Client.Ui;
using Client.Ui.MainMenu;
using Client.Ui.MatchResult;
using Client.Ui.ShopMenu;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using QuarnMobile.Localization;
using LanguageKey = QuarnMobile.Localization.Config.LanguageKey;
using MatchTable = Client.Core.Billiard;

namespace Journeys;

public sealed class LanguageTests : SeasonJourney
{
    public static TheoryData<LanguageKey> languages => [.. Enum.GetValues<LanguageKey>().Where(language => language != LanguageKey.Chinese)];

    [Theory]
    [MemberData(nameof(languages))]
    public void AfterTheRestartTheGameSpeaksTheChosenLanguage(LanguageKey language)
    {
        var words = LocalizationTextsLoader.LoadLocalizationFile(new FileSystemDriver(), $"Localization/{language}");
        var game = PlaySeason();
        game.Resize(960, 720);
        if (language == LanguageKey.English)
            Choose(game, LanguageKey.Korean);
        Choose(game, language);
        Read("lobby", "LobbyPlay");
        game.Until(() => game.player.iapCurrencyBuyerModel.GetPriceString("gems_1") == string.Format(words["PurchaseSheetPrice"], 1, "00"));

        game.Click<MainMenu>(menu => menu.shopClickRegistrator);
        game.Await<ShopMenu>();
        game.Click(words["ShopBoxesTab"]);
        Read("shop", "ShopChestsHeader");
        game.ReturnToLobby();

        OpenSeason(game);
        Read("season", "SeasonPass");
        game.Click(words["SeasonMissionsTab"]);
        Read("missions", "SeasonMissionsTab");
        game.ReturnToLobby();

        var entry = game.OpenEntry();
        Read("entry", "MatchEntryHeader");
        game.Click(entry.startMatchClickRegistrator);
        game.AwaitTurn();
        Read("foul", "FoulTimeOut");
        game.FinishMatch(isWon: true);
        game.Await<MatchResultMenu>();
        Read("result", "ResultContinue");

        void Read(string screen, string key)
        {
            game.AwaitText(words[key]);
            game.Wait(.6);
            game.Picture($"{language} {screen}");
            Assert.Empty(game.Do(() => game.FindAll<Text>().Select(TextFit.FindFault).OfType<string>().ToList()));
        }
    }

    [Fact]
    public void ChineseIsKeptAsTheSettingAndShowsTheEnglishTexts()
    {
        var game = PlaySeason();
        Choose(game, LanguageKey.German);
        Choose(game, LanguageKey.Chinese);
        game.AwaitText("Play");
        Assert.Equal(Client.Services.Language.LanguageKey.Chinese, game.context.globalContext.language.currentLanguage);

        game.Click(game.OpenSettings().accountOptionsWidget.languageOptionClickRegistrator);
        game.AwaitText("中文 (English)");
        game.Wait(.6);
        game.Picture("languages");
    }

    [Fact]
    public void AfterThreeChangesAClickOnTheTableStillTurnsTheCue()
    {
        var game = PlaySeason();
        foreach (var language in new[] { LanguageKey.German, LanguageKey.French, LanguageKey.English })
            Choose(game, language);
        game.EnterMatch();
        game.AwaitTurn();
        var place = game.engine.screenSize * new Vector2(.5f, .3f);
        // a hand slips a little
        game.Drag(place, place + new Vector2(2), frames: 1);
        game.Wait(.2);
        Assert.NotInRange(game.Do(() => (float)MatchTable.instance.cueAngleModel.angle), 170, 190);
    }

    private static void Choose(Game game, LanguageKey language)
    {
        game.Click(game.OpenSettings().accountOptionsWidget.languageOptionClickRegistrator);
        game.AwaitRestart(() => game.Click<SelectLanguageMenu>(menu => menu.languageButtonWidgets[language].clickRegistrator));
    }
}
