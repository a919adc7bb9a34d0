/*
 * Shows a wheel with its panel and runs a spin from the start to the prize. Prepare and SetWheel
 * lead to RefreshPanel, which sets button, counters and hint from the ticket count and from
 * whether the wheel is spinning. SpinOperation starts Spin, which steers the wheel's motion object
 * through Start and then Stop or Release and waits for its states, while RotationRootWidget ticks
 * it in each frame. Menu and wheel hold the same WheelView, so both see a changed ticket count.
 */
using System.Collections;
using Client.StaticContainers;
using Client.Ui.Utilities.SpinWheelAngle;
using Client.Ui.Views.SpinWheel;
using Client.Ui.Views.SpinWheelSeasonBonus;
using Common.DataTypes;
using Common.GameplayProtocols.Player.SpinWheel;
using Common.Helpers;
using Common.Sounds.Assets;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using ActiveState = Client.Ui.Views.SpinWheelSeasonBonus.ActiveState;

namespace Client.Ui.SpinWheel;

/// <summary>The basic or the premium wheel, with what a spin takes beside it.</summary>
public sealed partial class SpinWheelMenu : BaseMenu, IMenu<SpinWheelMenu.Context>
{
    private RotationRootWidget _rotationRootWidget;
    private UiInputClickRegistrator _infoButtonClickRegistrator;
    private UiInputClickRegistrator _spinButtonClickRegistrator;
    private UiInputClickRegistrator _activateSeasonBonusClickRegistrator;
    private UiInputClickRegistrator _getSeasonBonusClickRegistrator;
    private MetaTutorialHintWidgetWithDelay _hint;
    private SceneObject _basicContent;
    private SceneObject _premiumContent;
    private Text _basicCountText;
    private Text _premiumCountText;
    private ButtonFace _spinFace;
    private SceneObject _spinText;
    private SceneObject _waitText;
    private SceneObject _buyContent;
    private IapPriceWidget _priceWidget;
    private SceneObject _jackpot;
    private ParticleSystem _confetti;
    private ParticleSystem _prizeEffect;
    private ParticleSystem _flashEffect;
    private SceneObject _activeBonusContent;
    private SceneObject _motivationContent;
    private TimerWidget _seasonFinishTimer;
    private TextLocalization _activeDescription;
    private TextLocalization _motivationDescription;
    private WheelView _wheelView;
    private ISound? _spinSound;
    /// <summary>
    /// Lets SetTicketsCount refresh the panel in the middle of a spin without freeing the button.
    /// </summary>
    private bool _isRotating;

    public WheelType type => _wheelView.type;
    public RotationRootWidget rotationRootWidget => _rotationRootWidget;
    public IClickRegistrator infoButtonClickRegistrator => _infoButtonClickRegistrator;
    public IClickRegistrator spinButtonClickRegistrator => _spinButtonClickRegistrator;
    public IClickRegistrator activateSeasonBonusClickRegistrator => _activateSeasonBonusClickRegistrator;
    public IClickRegistrator getSeasonBonusClickRegistrator => _getSeasonBonusClickRegistrator;

    /// <summary>
    /// Only the premium wheel offers a purchase; a basic wheel without tickets just waits.
    /// </summary>
    private bool mustBuy => _wheelView is { type: WheelType.Premium, ticketsCount: 0 };

    public void Prepare(Context context)
    {
        // Comes first, because once dragging is allowed the wheel reads the motion object that
        // SetWheel creates.
        SetWheel(context.wheelView);
        _rotationRootWidget.AllowDragging();
        _jackpot.SetActive(false);
        _priceWidget.SetPrice(new() { priceTextProvider = context.premiumTicketItemView.iapPriceTextProvider });
        RefreshSpinWheelSeasonBonus(context.spinWheelSeasonBonusView);
    }

    public void SetWheel(WheelView wheelView)
    {
        // Set before type is read below. A running spin keeps hold of the former motion object,
        // which is no longer ticked after the change, so wheels are to be changed between spins.
        _wheelView = wheelView;
        _hint.SetActivationDelay(wheelView.hintShowingDelay);
        _rotationRootWidget.SetWheel(wheelView);
        _basicContent.SetActive(type == WheelType.Basic);
        _premiumContent.SetActive(type == WheelType.Premium);
        RefreshPanel(isRotating: false);
    }

    /// <summary>Of the wheel that is shown.</summary>
    public void SetTicketsCount(int count)
    {
        // The wheel reads this same object: at 0 tickets a premium wheel can no longer be dragged.
        _wheelView.ticketsCount = count;
        RefreshPanel(_isRotating);
    }

    public void RefreshSpinWheelSeasonBonus(SpinWheelSeasonBonusView view)
    {
        // InactiveState, like a missing state, hides both cards. The offer card serves two states:
        // one shows the text with the activate button, the other only the get button.
        _activeBonusContent.SetActive(view.state is ActiveState);
        _motivationContent.SetActive(view.state is BuyPassMotivationState or GetMotivationState);
        _motivationDescription.sceneObject.SetActive(view.state is BuyPassMotivationState);
        _activateSeasonBonusClickRegistrator.sceneObject.SetActive(view.state is BuyPassMotivationState);
        _getSeasonBonusClickRegistrator.sceneObject.SetActive(view.state is GetMotivationState);
        switch (view.state)
        {
            case ActiveState active:
                _seasonFinishTimer.Launch(active.timeLeftProvider);
                _activeDescription.Format(active.dailyBonusSpins);
                break;
            case BuyPassMotivationState motivation:
                _motivationDescription.Format(motivation.dailyBonusSpins);
                break;
        }
    }

    public void PresentPremiumWheel()
    {
        SoundsConfigContainer.Play(static _ => WheelSounds.Swap);
        _flashEffect.Play();
    }

    /// <summary>Turns the wheel until the server has answered, and stops it on the prize; without a prize it runs out.</summary>
    public IAsyncOperation SpinOperation(IAsyncOperation<AppliedReward> serverOperation) => this.StartOperation(Spin(serverOperation));

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The sound is looped and would play on if the menu is disabled before Spin gets to its
        // own Stop.
        _spinSound?.Stop();
    }

    private IEnumerator Spin(IAsyncOperation<AppliedReward> serverOperation)
    {
        var angle = _rotationRootWidget.spinWheelAngle;
        // A flick hands over its speed; without one this is 0 and the wheel speeds up forwards. A
        // flick beyond maxSpeed is cut: at 1.5, a speed of -2 becomes -1.5, and the wheel turns
        // backwards at full speed from the start.
        var startVelocity = Math.Clamp(_rotationRootWidget.GetAndClearStartVelocity(), -_wheelView.maxSpeed, _wheelView.maxSpeed);
        // Holds until the prize has been shown. The motion is idle by then, and without this the
        // wheel would turn on or could be dragged from under the effect.
        _rotationRootWidget.ForbidDragging();
        RefreshPanel(isRotating: true);
        angle.Start(startVelocity, startVelocity < 0 ? -_wheelView.maxSpeed : _wheelView.maxSpeed, _wheelView.accelerationDuration);
        SoundsConfigContainer.Play(static _ => WheelSounds.Acceleration);
        yield return new WaitUntil(() => angle.state != State.Acceleration);

        _spinSound = SoundsConfigContainer.Play(static _ => WheelSounds.Spin)?.SetLooped(true);
        // With no stop angle set, the wheel turns evenly for as long as the answer takes.
        yield return new WaitUntil(() => serverOperation.isFinished);
        // A failed operation and an empty result are treated alike: no sector to stop on and no
        // prize.
        var reward = serverOperation.isFailed ? null : serverOperation.result;
        if (reward == null)
            angle.Release();
        else
            angle.Stop(reward.index);
        // After Stop the wheel turns evenly for less than one more turn, at 1.5 turns per second
        // under .67 seconds.
        yield return new WaitUntil(() => angle.state != State.EvenlyRotation);

        _spinSound?.Stop();
        SoundsConfigContainer.Play(static _ => WheelSounds.Deceleration);
        // Idle also comes after the push back by the pointer, so the sector no longer changes.
        yield return new WaitUntil(() => angle.state == State.Idle);

        if (reward != null)
            yield return ShowPrize(reward);
        RefreshPanel(isRotating: false);
        _rotationRootWidget.AllowDragging();
    }

    private IEnumerator ShowPrize(AppliedReward reward)
    {
        _jackpot.SetActive(reward.jackpot);
        if (reward.jackpot)
            _confetti.Play();
        // Read only when the wheel is at rest, since the icon moves with it. The index is the one
        // that Stop was given, so the effect appears on the sector under the pointer.
        _prizeEffect.transform.position = _rotationRootWidget.sectors[reward.index].vfxPrizePosition;
        _prizeEffect.Play();
        SoundsConfigContainer.Play(_ => reward.jackpot || type == WheelType.Premium ? WheelSounds.PremiumPrize : WheelSounds.Prize);
        yield return new WaitSeconds(reward.jackpot ? _wheelView.waitingJackpotReward : _wheelView.waitingReward);
        _jackpot.SetActive(false);
    }

    private void RefreshPanel(bool isRotating)
    {
        _isRotating = isRotating;
        _basicCountText.text = _premiumCountText.text = $"{_wheelView.ticketsCount}";
        _spinFace.kind = mustBuy ? Art.Theme.ButtonKind.Pay : Art.Theme.ButtonKind.Start;
        // after the last spin the panel rests until the premium wheel takes its place
        var canSpin = !isRotating && _wheelView.ticketsCount > 0;
        // Can't hold together with canSpin, as one needs tickets and the other none. A premium
        // wheel with 0 tickets at rest offers the purchase; a basic one with 0, or any wheel in a
        // spin, shows the waiting text and turns the button off.
        var canBuy = !isRotating && mustBuy;
        _spinFace.isOff = !canSpin && !canBuy;
        _waitText.SetActive(!canSpin && !canBuy);
        _spinText.SetActive(canSpin);
        _buyContent.SetActive(canBuy);
        if (!canSpin)
            _hint.SetActive(false);
        else
            _hint.Reactivate();
    }

    public sealed record Context(WheelView wheelView, PremiumTicketItemView premiumTicketItemView, SpinWheelSeasonBonusView spinWheelSeasonBonusView);
}
