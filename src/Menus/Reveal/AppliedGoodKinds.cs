using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Goods;
using Client.Ui.Goods.Cards;
using Client.Ui.MatchShows;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Reaction;
using Common.Core.Common.Ui.Utilities;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AppliedGoods;

/// <summary>For goods that are not counted; beside an assistant stands its ability.</summary>
public sealed class CardAppliedGoodWidget : AppliedGoodWidget
{
    private Image _abilityIcon;
    private Text _descriptionText;

    protected override Occasion FillDetails(BaseAppliedGoodView good)
    {
        var assistant = good as AssistantAppliedGoodView;
        _abilityIcon.sprite = assistant?.abilityIcon;
        _abilityIcon.sceneObject.SetActive(assistant != null);
        _descriptionText.text = assistant?.abilityDescription ?? "";
        return good switch
        {
            AvatarAppliedGoodView avatar => NewUnless(avatar.compensation),
            ReactionAppliedGoodView reaction => NewUnless(reaction.compensation),
            AssistantAppliedGoodView => NewUnless(null),
            PremiumNicknameAppliedGoodView => Occasion.fine,
            _ => Occasion.special,
        };

        static Occasion NewUnless(AppliedCompensation? compensation) => Occasion.special with { isNew = compensation == null, compensation = compensation };
    }

    protected override Node BuildDetails()
        => Column(Box().Size(98, 98).As(out _abilityIcon), Text("", Message with { size = 30 }).With<Text>(text => text.wraps = true).As(out _descriptionText))
            .Align(Anchor.Left).Spacing(Space.Snug);
}

/// <summary>For currencies, tokens and tickets: beside the card the player's stock counts up.</summary>
public sealed class CounterAppliedGoodWidget : AppliedGoodWidget
{
    private Image _counterIcon;
    private SimpleCounterAnimationWidget _simpleCounterAnimationWidget;
    private long _previousAmount;

    protected override BaseCounterAnimationWidget counter => _simpleCounterAnimationWidget;

    protected override Occasion FillDetails(BaseAppliedGoodView good)
    {
        (_counterIcon.sprite, _previousAmount, var newAmount) = good.Holding()!.Value;
        counter.PrepareAnimation(_previousAmount, BeforeBonuses(newAmount));
        return good switch
        {
            SoftCurrencyAppliedGoodView or EventsTokenAppliedGoodView => Occasion.plain,
            HardCurrencyAppliedGoodView => Occasion.fine,
            _ => Occasion.special,
        };
    }

    /// <summary>Only currencies have bonuses.</summary>
    protected override void SetCardAmount(long amount) => ((CurrencyGoodCardWidget)face).Fill(amount - _previousAmount);

    protected override Node BuildDetails() => Column(
        Text("RevealYouHave", Strong),
        Row(Box().Size(80, 80).As(out _counterIcon), MatchShowParts.Count(Number with { size = 64 }, out _simpleCounterAnimationWidget)).Spacing(Space.Row))
        .Align(Anchor.Left).Spacing(Space.Small);
}

/// <summary>For cue cards: beside the card they fill the bar toward the cue's next level.</summary>
public sealed class CueAppliedGoodWidget : AppliedGoodWidget
{
    private SceneObject _captionGo;
    private CueExperienceWidget _cueExperienceWidget;
    private CueProgressCounterAnimationWidget _cueProgressCounterAnimationWidget;
    private int _previousCount;

    protected override BaseCounterAnimationWidget counter => _cueProgressCounterAnimationWidget;
    protected override string compensationKey => "RevealCueCompensation";

    protected override Occasion FillDetails(BaseAppliedGoodView good)
    {
        var cue = (CueAppliedGoodView)good;
        var target = (int)BeforeBonuses(cue.newCount);
        _previousCount = cue.previousCount;
        _captionGo.SetActive(scaleInRow == null && !cue.isStarter && !cue.maxLevelReached);
        _cueExperienceWidget.Prepare(new(cue.isStarter, cue.levelIndex, target, cue.nextLevelPoints, cue.maxLevelReached));
        _cueExperienceWidget.SetRarity(cue.rarity);
        _cueProgressCounterAnimationWidget.Fill(cue.previousCount, target, cue.nextLevelPoints);
        return new(sounds => cue.rarity switch
        {
            CueRarity.Rare => sounds.consumedCueRareCardAppearSoundName,
            CueRarity.Epic => sounds.consumedCueEpicCardAppearSoundName,
            _ => sounds.consumedCueCommonCardAppearSoundName,
        }, cue.isNew, cue.isNew, cue.compensation);
    }

    protected override void SetCardAmount(long amount) => ((CueGoodCardWidget)face).SetCount((int)amount - _previousCount);

    protected override Node BuildDetails() => Column(
            Text("RevealCueCards", Strong).As(out _captionGo),
            New(() => new CueExperienceWidget(scaleInRow == null ? 46 : 32), out _cueExperienceWidget).As(out _cueProgressCounterAnimationWidget))
        .Stretch().Spacing(Space.Small).Style(ClickThrough);
}
