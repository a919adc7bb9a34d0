/*
 * Feeds values to small widgets and reads back what they show. The class itself plays the
 * localization model and the store's price provider, so texts are predictable and name the key
 * that was asked for. The constructor puts it into the static LocalizationContainer and Dispose
 * pops it, so the two must stay paired. Most tests make a live widget with Show and look at its
 * texts or children after each call.
 */
using Common.Core.Ui.Tutorial.Character;
using Common.Localization;
using Common.Ui.StencilHole;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.Localization;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;
using TextFormatting;
using Ui.Templates;

namespace Ui.Tests.Widgets;

using Dropdown = Common.Ui.Dropdown.Dropdown;

public sealed class ValueWidgetTests : IModel, IIapPriceTextProvider, IDisposable
{
    /// <summary>
    /// Null means that the store has no price yet; the price test fills it in halfway.
    /// </summary>
    private string? _storePrice;

    private enum Quality { Low, High }

    public ValueWidgetTests()
    {
        // The engine is made for its effect alone; Show and the scene objects are never handed
        // one.
        _ = new Engine();
        LocalizationContainer.Put(this, new TimePostfixes(this));
    }

    public void Dispose() => LocalizationContainer.Pop();

    [Fact]
    public void OneWidgetShowsPricesOfAllKinds()
    {
        // One widget takes all the prices in turn. Texts joins everything it shows, so a remnant
        // of the price before would fail the next check.
        var widget = Show<UniversalPriceWidget>();
        widget.SetPrice(new HardCurrencyPriceView { amount = 1500 });
        Assert.Equal(CurrencyHelpers.FormatPrice(Currency.Hard, Position.Prefix, 1500), Texts(widget));
        widget.SetPrice(new SoftCurrencyPriceView { amount = 1200000 });
        Assert.Equal(CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, 1200000), Texts(widget));
        var view = new IapPriceView { priceTextProvider = this };
        widget.SetPrice(view);
        Assert.Equal("text of IapNotReadyPriceText", Texts(widget));
        _storePrice = "$4.99";
        // The same view is set again, so the price must be asked for anew and not remembered from
        // the first time.
        widget.SetPrice(view);
        Assert.Equal("$4.99", Texts(widget));
        Assert.Throws<ArgumentOutOfRangeException>(() => widget.SetPrice(null!));
        // The failed call must still have cleared the old price.
        Assert.Equal("", Texts(widget));
    }

    [Fact]
    public void AChoiceIsReadBackAsAMember()
    {
        var choice = Show<Dropdown>();
        choice.SetOption(["Low", "High", "high"]);
        Assert.Null(choice.GetDropdownState<Quality>());
        // Values count from 1 and 0 means no choice, so 2 is "High". Option 3, "high", gives null
        // because case matters when matching a member.
        choice.SetCurrentValue(2);
        Assert.Equal(("High", Quality.High), (choice.value, choice.GetDropdownState<Quality>()!.Value));
        choice.SetCurrentValue(3);
        Assert.Null(choice.GetDropdownState<Quality>());
        choice.SetCurrentValue(0);
        Assert.Equal((null, ""), (choice.value, choice.GetComponentInChildren<TextInput>()!.text));
    }

    [Fact]
    public void ValuesStandInTheirTextOrSideBySide()
    {
        var text = new SceneObject("text").AddComponent<TextLocalization>();
        // Without a key the values are joined by a space; with the key "level" the model's pattern
        // is used.
        text.Format(3, 7);
        Assert.Equal("3 7", text.GetComponent<Text>()!.text);
        text.SetUp("level", false);
        text.Format(5);
        Assert.Equal("level: 5", text.GetComponent<Text>()!.text);
    }

    [Fact]
    public void ACurtainLosesItsHolesButStays()
    {
        var curtain = Show<CurtainOverlayWidget>();
        Nodes.Original(Parts.Hole, out PreparableSelfPositionActualizeWidget prefab);
        var first = curtain.AddFollowingStencilHole(prefab, curtain.rect);
        curtain.AddStencilHole(prefab);
        curtain.AddOverlayItem(prefab);
        curtain.RemoveStencilHole(first);
        // Two holes and one overlay item were added, so 3 - 1 = 2 remain. ClearHoles takes the
        // other hole but leaves the item, and Clear takes that too. The curtain's own image goes
        // only with DisableCurtain.
        Assert.Equal(2, Count());
        curtain.ClearHoles();
        Assert.Equal(1, Count());
        curtain.Clear();
        Assert.Equal((0, true), (Count(), curtain.GetComponentInChildren<Image>() != null));
        curtain.DisableCurtain();
        Assert.Null(curtain.GetComponentInChildren<Image>());

        int Count() => curtain.GetComponentsInChildren<PreparableSelfPositionActualizeWidget>().Length;
    }

    [Theory]
    [InlineData(TutorialCharacterWidget.AnimationType.IdlePoseOne, "fox", "animation")]
    [InlineData(TutorialCharacterWidget.AnimationType.IdlePoseTwo, "cat", "Idle")]
    [InlineData(TutorialCharacterWidget.AnimationType.Wink, "cat", "Wink")]
    public void OneCharacterAtATimeIsSeen(TutorialCharacterWidget.AnimationType type, string name, string animation)
    {
        var widget = Show<TutorialCharacterWidget>();
        widget.ShowCharacter(type);
        // Single throws if there is more than one character or none, which is the check that the
        // test is named for.
        var character = widget.GetComponentsInChildren<CanvasSkeleton>().Single();
        Assert.Equal((name, animation, true), (character.name, character.tracks[0]!.animation.name, character.tracks[0]!.loop));
    }

    public string? GetPriceText(Font fontAsset) => _storePrice;

    string IModel.GetText(string key) => $"text of {key}";

    /// <summary>
    /// Any key but "level" serves as the pattern itself: "{0}h" with 5 gives "5h".
    /// </summary>
    string IModel.Format(string key, params object?[] args) => string.Format(key == "level" ? "level: {0}" : key, args);

    string IModel.GetEulaAgreementUrl() => "";

    string IModel.GetPrivacyPolicyUrl() => "";

    string IModel.GetCurrentLanguageName() => "";

    Dictionary<Config.LanguageKey, string> IModel.GetAvailableLanguageNames() => [];

    private static T Show<T>() where T : KelvoBehavior, new()
    {
        // Wake brings the new object to life before a test calls its widget.
        Nodes.New(out T widget).sceneObject.Wake();
        return widget;
    }

    private static string Texts(Component widget) => string.Concat(widget.GetComponentsInChildren<Text>().Select(text => text.text));
}
