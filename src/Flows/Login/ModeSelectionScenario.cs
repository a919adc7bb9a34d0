/*
 * Runs the EULA menu until the player has settled how to register, then hands the chosen IMode to
 * the caller. Process opens the menu, and LifeCycleProcess serves its clicks until
 * _breakLifeCycleToken is cancelled, by a play click with an age set or by a completed sign-in.
 * The slider's callback records the age in _age and _ageDirty, and ShowAge, which the loop is
 * given, draws it. The token is not renewed, so an instance serves one run.
 */
using System.Collections;
using Client.Scenarios.PlayerInitialization.Internal.Authorization.Registration.Modes;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.EulaMenu;
using Common.CancellationToken;
using Common.DataTypes;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.PlayerInitialization.Internal.Authorization.Registration;

/// <summary>Asks a new player for an age, and whether to play at once or to sign in.</summary>
public sealed class ModeSelectionScenario(LoginContext context)
{
    private const int AdultAge = 16;
    private const int MaxAge = 99;

    private readonly GlobalContext _globalContext = context.globalContext;
    private readonly CancellationToken _breakLifeCycleToken = new();
    /// <summary>
    /// Read once, at construction: Facebook must be initialized by then, or its sign-in is not
    /// offered in this run.
    /// </summary>
    private readonly bool _canSignInWithFacebook = context.globalContext.facebookModel.state == QuarnMobile.Facebook.State.Initialized;
    private readonly bool _canSignInWithApple = context.globalContext.signInWithAppleLoginModel.isSupported;
    /// <summary>
    /// Stays Empty, which registers a native account, unless a sign-in yields another mode.
    /// </summary>
    private IMode _mode = new Empty();
    private int _age;
    private bool _ageDirty;

    /// <summary>
    /// The slider starts at 0, so 0 means that no age has been chosen yet.
    /// </summary>
    private bool isAgeSet => _age > 0;

    public IEnumerator Process(ScenarioResult<IMode> scenarioResult)
    {
        var menuContext = new EulaMenu.Context
        {
            buttonsAvailable = isAgeSet,
            canSignIn = _canSignInWithApple || _canSignInWithFacebook,
            eulaAgreementUrl = context.localizationModel.GetEulaAgreementUrl(),
            privacyPolicyUrl = context.localizationModel.GetPrivacyPolicyUrl(),
            ageSelection = new() { minValue = 0, maxValue = MaxAge, initialValue = _age }
        };
        yield return context.menuManager.Run<EulaMenu, EulaMenu.Context>(menuContext, LifeCycleProcess);
        context.analytics.SendEulaMenuHiddenEvent();
        scenarioResult.SetResult(_mode);
    }

    private IEnumerator LifeCycleProcess(EulaMenu menu)
    {
        context.analytics.SendEulaMenuShownEvent();
        // the slider takes the pointer a frame before this flow hears of the menu
        (_age, _ageDirty) = (menu.ageSlider.value, true);
        menu.ageSlider.onValueChanged += OnAgeSliderChanged;
        yield return new Builder()
            .AddAction(menu.playInputClickRegistrator, PlayClicked)
            .AddAction(menu.signInInputClickRegistrator, SingInProcess)
            .AddAction(menu.hyperlinkWidget, () => _globalContext.device.OpenAddress(menu.hyperlinkWidget.linkClicked))
            .Build()
            .LoopProcess(_breakLifeCycleToken, () => ShowAge(menu));
        menu.ageSlider.onValueChanged -= OnAgeSliderChanged;
    }

    private void OnAgeSliderChanged(int newValue)
    {
        _globalContext.soundManager.PlaySoundUi(context.sounds.ageSliderSoundName, 0);
        (_age, _ageDirty) = (newValue, true);
    }

    private void ShowAge(EulaMenu menu)
    {
        // Skips the redraw until the age changes; the flag starts out set, so the first pass
        // brings the buttons in line with the slider.
        if (!_ageDirty)
            return;
        _ageDirty = false;
        menu.SetButtonsAvailable(isAgeSet);
        menu.SetAge(_age);
    }

    private void PlayClicked()
    {
        // Without an age the click is reported to analytics but the menu stays open.
        if (isAgeSet)
        {
            StoreAge();
            _breakLifeCycleToken.CancelRequest();
        }
        context.analytics.SendEulaPlayButtonClickedEvent(isAgeSet);
    }

    private IEnumerator SingInProcess()
    {
        context.analytics.SendEulaSignInButtonClickedEvent(isAgeSet);
        if (!isAgeSet)
            yield break;
        StoreAge();
        var singInResult = new ScenarioResult<IMode?>();
        yield return new ExternalAuthorizationScenario(context, _canSignInWithApple, _canSignInWithFacebook).Process(singInResult);
        // A sign-in that gives no mode leaves the menu open for another try or for play; the age
        // stored above is simply stored again then.
        if (singInResult.GetValue() is not { } mode)
            yield break;
        _mode = mode;
        _breakLifeCycleToken.CancelRequest();
    }

    /// <summary>
    /// The limit itself counts as adult: 15 is stored as Child, 16 as Adult.
    /// </summary>
    private void StoreAge() => _globalContext.localAccountController.SetAge(_age < AdultAge ? Age.Child : Age.Adult);
}
