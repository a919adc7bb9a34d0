/*
 * Draws the cards for the cue, the assistant and the booster of a deck on top of GoodCardWidget,
 * which supplies the ground, title, caption and icon. Fill writes the values of one item into the
 * card, and the cue and assistant cards override BuildThing to add parts of their own. The slot
 * widgets own these cards and call Fill when there is something to show.
 */
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.DataTypes;
using Common.Localization;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchEntry;

/// <summary>The cue that goes into the match.</summary>
public sealed class CueMatchEntryCardWidget() : GoodCardWidget(Rarity.Common, "GoodCue")
{
    private CueImage _icon;
    private CueChargeIconWidget _cueChargeIconWidget;
    private CueExperienceWidget _cueExperienceWidget;

    public void Fill(Cue cue)
    {
        var rarity = cue.cueRarityView.rarity;
        // The cast goes by number, so CueRarity and Rarity have to keep matching values or a cue
        // gets the colour of another rarity.
        SetGround(Palette.Of((Rarity)rarity), rarity == CueRarity.Epic);
        SetTitle(Texts.Get(cue.cueKey));
        SetCaption(Texts.Get(cue.cueRarityView.localizationKey));
        // Both cases set a colour, so a card that showed a premium title before goes back to ink
        // for a plain cue.
        headlineText.color = (cue.hasPremiumTitle ? Palette.brass.Darker(22) : Palette.ink).ToColor();
        _icon.Show(cue.icon);
        _cueExperienceWidget.Prepare(new(cue));
        // The rarity isn't part of what Prepare is given as its own argument, so it is set apart,
        // from the same value as the ground.
        _cueExperienceWidget.SetRarity(rarity);
        _cueChargeIconWidget.WarnOf(cue.charge);
    }

    protected override Node BuildThing() => Group(
        New(static () => new CueImage(310), out _icon).At(Anchor.Center),
        New(out _cueChargeIconWidget).At(Anchor.TopLeft, Space.Snug, -Space.Snug),
        New(static () => new CueExperienceWidget(30), out _cueExperienceWidget).At(Anchor.Bottom, 0, Space.Snug).Width(Width - 48));
}

public sealed class AssistantMatchEntryCardWidget() : GoodCardWidget(Rarity.Premium, "GoodAssistant")
{
    private Image _abilityIcon;
    private Equipment.AssistantEnergyWidget _assistantEnergyWidget;

    public Equipment.AssistantEnergyWidget assistantEnergyWidget => _assistantEnergyWidget;

    public void Fill(AssistantView assistant)
    {
        var state = assistant.baseState;
        SetTitle(state.assistantShortName).SetIcon(state.assistantIcon);
        SetCaption(Texts.Get("GoodAssistant"));
        _abilityIcon.sprite = state.abilityIcon;
        // Icon, name and energy all come from the one baseState, so a changed state needs a new
        // Fill to reach the texts and icons.
        _assistantEnergyWidget.Prepare(state);
    }

    // a click on the energy is one on the card
    protected override Node BuildThing() => Group(
        Box().At(Anchor.TopLeft, Space.Snug, -Space.Snug).Size(52, 52).As(out _abilityIcon),
        // small enough for the energy that a season adds
        New(static () => new Equipment.AssistantEnergyWidget(24), out _assistantEnergyWidget).At(Anchor.Bottom, 0, Space.Small).Style(ClickThrough));
}

public sealed class CoreParametersBoosterMatchEntryCardWidget() : GoodCardWidget(Rarity.Rare, "GoodBooster")
{
    public void Fill(BoosterView booster)
    {
        // The card takes one plain colour, so the gradient is reduced to its middle.
        SetGround(booster.cardBackgroundGradient.Middle(), booster.boosterRarity == BoosterRarity.Epic);
        SetTitle(booster.boosterName).SetIcon(booster.boosterIcon).SetCount(booster.count);
    }
}
