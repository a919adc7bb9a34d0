using Art.Theme;
using Client.Ui.Views;
using Client.Ui.Views.Equipment;
using Common.Localization;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

public sealed class CuesCollectionWidget : CardStrip<CueCardWidget, CueCardWidget.Context>
{
    private bool _enablePromotions;

    public void Refresh(CuesCollectionView view)
    {
        _enablePromotions = view.enablePromotions;
        Refresh(view.cues.Select(cue => new CueCardWidget.Context(cue, _enablePromotions)));
    }

    public void RefreshCue(Cue cue)
    {
        if (!cards.ContainsKey(cue.cueKey))
            throw new IndexOutOfRangeException("Invalid cueKey to refresh") { Data = { ["CueKey"] = cue.cueKey } };
        RefreshCard(new(cue, _enablePromotions));
    }

    protected override string GetKey(CueCardWidget.Context view) => view.cue.cueKey;
}

/// <summary>A cue in the collection: with its level if it is the player's, else with the way to get it.</summary>
public sealed class CueCardWidget() : CollectionCardWidget<CueCardWidget.Context>(320, 176)
{
    private Text _title;
    private Text _premiumTitle;
    private Text _rarityText;
    private CueImage _icon;
    private CueChargeIconWidget _cueChargeIconWidget;
    private CueExperienceWidget _cueExperienceWidget;
    private CueDropInfoWidget _cueDropInfoWidget;
    private CuePromotionWidget _cuePromotionWidget;
    private SceneObject _glowFrame;

    public override void Fill(Context view)
    {
        var (cue, promotion) = (view.cue, view.enablePromotion ? view.cue.promotion : null);
        _title.text = _premiumTitle.text = Texts.Get(cue.cueKey);
        _title.sceneObject.SetActive(!cue.hasPremiumTitle);
        _premiumTitle.sceneObject.SetActive(cue.hasPremiumTitle);
        _rarityText.text = Texts.Get(cue.cueRarityView.localizationKey);
        _icon.Show(cue.icon);
        _cueChargeIconWidget.WarnOf(cue.charge);

        _cueExperienceWidget.sceneObject.SetActive(cue.isOwned);
        _cueExperienceWidget.Prepare(new(cue));
        _cueExperienceWidget.SetRarity(cue.cueRarityView.rarity);
        _cueDropInfoWidget.Prepare(cue, promotion != null);
        _cuePromotionWidget.Prepare(promotion);
        _glowFrame.SetActive(promotion != null);
        ShowState((Rarity)cue.cueRarityView.rarity, cue.isOwned || promotion != null, cue.isSelected, !cue.isWatched);
    }

    protected override Node BuildBehind() => Halo(Palette.honey).As(out _glowFrame);

    protected override Node BuildThing() => Group(
        New(static () => new CueImage(540, 66, .06f), out _icon).At(Anchor.Center),
        New(out _cueChargeIconWidget).At(Anchor.TopLeft, Space.Row, -Space.Cards));

    protected override Node BuildWords() => Group(
        Text("", CardTitle).Style(Centered).As(out _title),
        Text("", CardTitle).Style(Centered).With<Text>(text => text.color = Palette.brass.Darker(22).ToColor()).As(out _premiumTitle),
        Text("", Small).Style(Centered).As(out _rarityText),
        Row(
            New(static () => new CueExperienceWidget(32), out _cueExperienceWidget).Width(0).Flex().Style(ClickThrough),
            New(out _cueDropInfoWidget),
            New(out _cuePromotionWidget)).Height(60));

    public sealed record Context(Cue cue, bool enablePromotion);
}

/// <summary>Where a cue is found that the player lacks and that is not on offer.</summary>
public sealed class CueDropInfoWidget : KelvoBehavior
{
    private Text _text;

    public void Prepare(Cue cue, bool isPromoted)
    {
        sceneObject.SetActive(!cue.isOwned && !isPromoted);
        if (!cue.isOwned && !isPromoted)
            _text.text = Describe(cue.dropConditionView);
    }

    protected override Node Build() => Row(Icon("lock", 40), Text("", Strong).As(out _text)).Spacing(Space.Small);

    private static string Describe(Cue.BaseDropConditionView? condition) => condition switch
    {
        Cue.ClubDropConditionView club => Texts.Get("CueDropClub", club.clubIndex + 1),
        Cue.PremiumDropConditionView premium => Texts.Get(premium.hasPremiumTitle ? "CueDropPremium" : "CueDropCheckIn"),
        Cue.AssistantDropConditionView => Texts.Get("CueDropAssistant"),
        null => throw new Exception("Null Cue drop condition: assumed cue is unlocked by default"),
        _ => throw new Exception("Unknown Cue drop condition"),
    };
}

/// <summary>How long a cue is still on offer.</summary>
public sealed class CuePromotionWidget : KelvoBehavior
{
    private TimerWidget _timerWidget;

    public void Prepare(IDynamicDataProvider<TimeSpan>? timeExpirationProvider)
    {
        sceneObject.SetActive(timeExpirationProvider != null);
        if (timeExpirationProvider != null)
            _timerWidget.Launch(timeExpirationProvider);
    }

    protected override Node Build() => Price(Text("CueOnOffer", SmallNumber), New(out _timerWidget)).Spacing(Space.Snug);
}
