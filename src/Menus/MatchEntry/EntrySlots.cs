/*
 * Builds the three slots of a deck, each with a card, a stack of buttons below it and, for
 * assistant and booster, an empty place behind the card. Fill first decides which parts are
 * visible from the item and the state of the slot, then fills the card if there is an item; the
 * cue slot has no empty state and fills its card at once. The registrators are handed out for
 * others to listen to, as nothing here reacts to a click.
 */
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchEntry;

/// <summary>One thing of the deck: its card or an empty place, and below it what can be done with it.</summary>
public abstract class MatchEntrySlotWidget : KelvoBehavior
{
    /// <summary>
    /// The row of buttons has this height even when none is shown, so a slot without a button stays
    /// as tall as its neighbours.
    /// </summary>
    private const float ButtonsHeight = 54;

    /// <summary>
    /// Switches the scene object rather than the component, so a hidden button neither shows nor
    /// takes clicks.
    /// </summary>
    protected static void Show(Component part, bool isShown) => part.sceneObject.SetActive(isShown);

    /// <param name="buttons">Only one of them is shown at a time.</param>
    protected static Node Slot(Node card, Node? emptyPlace, params Node[] buttons) => Column(
        Box(emptyPlace, Clickable(card).At(Anchor.Center)).Size(GoodCardWidget.Width, GoodCardWidget.Height),
        Stack(buttons).Stretch().Size(GoodCardWidget.Width, ButtonsHeight)).Spacing(Space.Row);

    /// <summary>
    /// Lock and icon lie in one stack, and lockedMark goes out to the caller, which switches it
    /// with the state of the slot. The place itself is clickable whether locked or not.
    /// </summary>
    protected static Node EmptyPlace(string icon, string titleKey, out SceneObject lockedMark) => Clickable(Column(
            Stack(Icon(icon, 150).Alpha(.25f), Icon("lock", 96).As(out lockedMark)),
            Text(titleKey, Heading).Style(Faint)))
        .Spacing(Space.Cards).On(new Hollow(Corner.Card)).Fill();
}

public sealed class CueMatchEntryWidget : MatchEntrySlotWidget
{
    private CueMatchEntryCardWidget _card;
    private UiInputClickRegistrator _cueCardClickRegistrator;
    private UiInputClickRegistrator _manageCueClickRegistrator;
    private UiInputClickRegistrator _autoChalkClickRegistrator;
    private SoftCurrencyPriceWidget _chargeUpPriceWidget;

    public IClickRegistrator cueCardClickRegistrator => _cueCardClickRegistrator;
    public IClickRegistrator manageCueClickRegistrator => _manageCueClickRegistrator;
    public IClickRegistrator autoChalkClickRegistrator => _autoChalkClickRegistrator;

    public void Fill(Cue cue, bool isTutorial)
    {
        _card.Fill(cue);
        // Null for a cue whose charge is of another kind. Such a cue counts as not empty: no price
        // is written and the manage button is shown.
        var charge = cue.charge as Cue.ConsumableCharge;
        if (charge != null)
            _chargeUpPriceWidget.SetPriceWithFormat(new() { amount = charge.chargeUpPrice });
        // Both conditions count: an exhausted cue that charges itself keeps the manage button, and
        // one that is not exhausted keeps it too.
        var isEmpty = charge is { isAutoChargeUp: false, chargeState: Cue.ConsumableCharge.ChargeState.Exhausted };
        // Outside the tutorial exactly one of the two buttons is shown, as the conditions are
        // opposites. In the tutorial both are hidden.
        Show(_autoChalkClickRegistrator, !isTutorial && isEmpty);
        Show(_manageCueClickRegistrator, !isTutorial && !isEmpty);
    }

    protected override Node Build() => Slot(New(out _card).As(out _cueCardClickRegistrator), null,
        SmallButton(OnDark, "MatchEntryManage").As(out _manageCueClickRegistrator),
        SmallButton(Pay, "CueAutoChargeUp", New(static () => new SoftCurrencyPriceWidget(SmallNumber), out _chargeUpPriceWidget)).As(out _autoChalkClickRegistrator));
}

public sealed class AssistantMatchEntryWidget : MatchEntrySlotWidget
{
    private AssistantMatchEntryCardWidget _card;
    private UiInputClickRegistrator _cardClickRegistrator;
    private UiInputClickRegistrator _manageClickRegistrator;
    private UiInputClickRegistrator _rechargeClickRegistrator;
    private UiInputClickRegistrator _equipClickRegistrator;
    private UiInputClickRegistrator _emptySlotClickRegistrator;
    private Text _rechargePriceText;
    private SceneObject _lockedMark;

    public AssistantMatchEntryCardWidget assistantMatchEntryCardWidget => _card;
    public IClickRegistrator cardClickRegistrator => _cardClickRegistrator;
    public IClickRegistrator manageClickRegistrator => _manageClickRegistrator;
    public IClickRegistrator rechargeClickRegistrator => _rechargeClickRegistrator;
    public IClickRegistrator equipClickRegistrator => _equipClickRegistrator;
    public IClickRegistrator emptySlotClickRegistrator => _emptySlotClickRegistrator;

    public void Fill(DeckView.BaseDeckAssistant deckAssistant, bool isSlotUnlocked)
    {
        // Empty and locked both become null here, because what sets them apart on screen comes
        // from isSlotUnlocked. Null or an unknown type falls to the last case and throws before
        // any part has changed.
        var assistant = deckAssistant switch
        {
            DeckView.SelectedDeckAssistant selected => selected.assistantView,
            DeckView.EmptyDeckAssistant or DeckView.LockedDeckAssistant => null,
            _ => throw new ArgumentOutOfRangeException(nameof(deckAssistant)),
        };
        Show(_card, assistant != null);
        Show(_emptySlotClickRegistrator, assistant == null);
        // At most one button results: no assistant in an open slot gives choose, no assistant in a
        // locked slot gives none, a discharged assistant gives recharge and a charged one gives
        // manage.
        Show(_equipClickRegistrator, assistant == null && isSlotUnlocked);
        // The pattern is false for a null assistant, so neither this line nor the next needs a
        // check of its own.
        Show(_rechargeClickRegistrator, assistant is { availableState.IsDischarged: true });
        Show(_manageClickRegistrator, assistant is { availableState.IsDischarged: false });
        // The mark belongs to the empty place, so it can't be seen while a card is shown, whatever
        // its state.
        _lockedMark.SetActive(!isSlotUnlocked);
        // The card keeps its old content, which doesn't matter because it has just been hidden and
        // is filled again before it is next used.
        if (assistant == null)
            return;
        _card.Fill(assistant);
        // Written even when the recharge button is hidden, so the price always belongs to the
        // assistant on the card.
        _rechargePriceText.text = $"{assistant.baseState.rechargeTokenPrice}";
    }

    protected override Node Build() => Slot(New(out _card).As(out _cardClickRegistrator),
        EmptyPlace("friends", "GoodAssistant", out _lockedMark).As(out _emptySlotClickRegistrator),
        SmallButton(OnDark, "MatchEntryManage").As(out _manageClickRegistrator),
        SmallButton(Receive, "MatchEntryChoose").As(out _equipClickRegistrator),
        SmallButton(Pay, "CueChargeUp", Amount("token energy", out _rechargePriceText, SmallNumber)).As(out _rechargeClickRegistrator));
}

public sealed class CoreParametersBoosterMatchEntryWidget : MatchEntrySlotWidget
{
    private CoreParametersBoosterMatchEntryCardWidget _card;
    private UiInputClickRegistrator _cardClickRegistrator;
    private UiInputClickRegistrator _manageClickRegistrator;
    private UiInputClickRegistrator _chooseClickRegistrator;
    private UiInputClickRegistrator _emptySlotClickRegistrator;
    private SceneObject _lockedMark;

    public IClickRegistrator cardClickRegistrator => _cardClickRegistrator;
    public IClickRegistrator manageClickRegistrator => _manageClickRegistrator;
    public IClickRegistrator chooseClickRegistrator => _chooseClickRegistrator;
    public IClickRegistrator emptySlotClickRegistrator => _emptySlotClickRegistrator;

    public void Fill(BoosterView? booster, bool isSlotUnlocked)
    {
        Show(_card, booster != null);
        Show(_emptySlotClickRegistrator, booster == null);
        Show(_chooseClickRegistrator, isSlotUnlocked && booster == null);
        // Unlike the assistant slot, this one also looks at the lock when there is an item: a
        // booster in a locked slot shows its card with no button below. In an open slot, a booster
        // gives manage and none gives choose.
        Show(_manageClickRegistrator, isSlotUnlocked && booster != null);
        _lockedMark.SetActive(!isSlotUnlocked);
        if (booster != null)
            _card.Fill(booster);
    }

    protected override Node Build() => Slot(New(out _card).As(out _cardClickRegistrator),
        EmptyPlace("glove leather", "GoodBooster", out _lockedMark).As(out _emptySlotClickRegistrator),
        SmallButton(OnDark, "MatchEntryManage").As(out _manageClickRegistrator),
        SmallButton(Receive, "MatchEntryChoose").As(out _chooseClickRegistrator));
}
