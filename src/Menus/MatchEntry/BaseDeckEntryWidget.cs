/*
 * Holds the cue slot and the booster slot of a deck and hands on their click registrators, so that
 * callers need not know the slots. A derived widget places both slots by calling BuildCue and
 * BuildBooster in its own Build, which has to happen before a refresh or a registrator is used.
 */
using Client.Ui.ToolTips;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Ui.Buttons;
using Orvex;
using static Orvex.Nodes;

namespace Client.Ui.MatchEntry;

/// <summary>What every kind of match lets the player bring: a cue and a booster.</summary>
public abstract class BaseDeckEntryWidget : KelvoBehavior
{
    private CueMatchEntryWidget _cue;
    private CoreParametersBoosterMatchEntryWidget _booster;
    private UntitledToolTipSetup _boosterSlotLockedToolTipSetup;

    public IClickRegistrator cueCardClickRegistrator => _cue.cueCardClickRegistrator;
    public IClickRegistrator manageCueClickRegistrator => _cue.manageCueClickRegistrator;
    public IClickRegistrator autoChalkClickRegistrator => _cue.autoChalkClickRegistrator;
    public IClickRegistrator boosterCardClickRegistrator => _booster.cardClickRegistrator;
    public IClickRegistrator manageBoosterClickRegistrator => _booster.manageClickRegistrator;
    public IClickRegistrator chooseBoosterClickRegistrator => _booster.chooseClickRegistrator;
    public IClickRegistrator emptyBoosterSlotClickRegistrator => _booster.emptySlotClickRegistrator;
    public UntitledToolTipSetup boosterSlotLockedToolTipSetup => _boosterSlotLockedToolTipSetup;

    /// <summary>A match that can't be played without a booster never locks the slot.</summary>
    public bool needsBooster { get; protected set; }

    public void RefreshCue(Cue cue, bool isTutorial = false) => _cue.Fill(cue, isTutorial);

    /// <summary>
    /// needsBooster is read at the moment of the call, so a derived class must set it before, and
    /// refresh again after a change. With needsBooster true and isSlotUnlocked false, the slot is
    /// still filled as unlocked.
    /// </summary>
    public virtual void RefreshBooster(BoosterView? booster, bool isSlotUnlocked) => _booster.Fill(booster, isSlotUnlocked || needsBooster);

    protected Node BuildCue() => New(out _cue);

    protected Node BuildBooster() => New(out _booster).WithToolTip(Direction.Up, "MatchEntryBoosterLocked", out _boosterSlotLockedToolTipSetup);
}
