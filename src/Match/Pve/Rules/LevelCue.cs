using Common.Core.Components.SelectedCue;
using Common.Core.Configuration.Predict;
using Common.Core.Pve.Api;
using Common.DataTypes;
using Core.Configs.Cues;

namespace Common.Core.Pve.Rules;

/// <summary>The player's cue: what it can do with and without a charge, what charging costs, and its aiming line.</summary>
public sealed class LevelCue
{
    private readonly PveMatch _match;
    private readonly ComponentsContainer _components;
    private readonly Components.CueCharge.Component _charge;

    public LevelCue(PveMatch match, CuesConfig cuesConfig)
    {
        (_match, _components, _charge) = (match, match.components, match.components.cueCharge);
        config = cuesConfig.GetCueConfig(key) ?? throw new InvalidOperationException($"There is no cue \"{key}\"");
        _components.cueDeck.ChangeCueDeck(new DeckContext
        {
            cue = new()
            {
                cueRawForce = (float)parameters.physics.rawForce,
                cueLevelSpecification = CreateSpecification(),
                predict = CreatePredict(),
                forceControlScale = config.forceControlScale,
                predictConfig = config.predictConfig,
                cuePrefab = config.viewConfig.cueCorePrefab,
                cuePreviewPrefab = config.viewConfig.cuePreviewPrefab,
            },
        });
        _charge.onChargeValueChanged += ()
            => _components.cueDeck.RefreshCueSpecificationContext((float)parameters.physics.rawForce, CreateSpecification(), CreatePredict());
    }

    public CueConfig config { get; }

    private string key => _components.cue.key;
    private MatchContext.Cue.Parameters parameters => _charge.hasCharge ? _match.context.cue.chargedParameters : _match.context.cue.dischargedParameters;
    private long lackingChips => Math.Max(0, _charge.softCurrencyPriceAmount - _components.softCurrency.amount);

    public void ConsumeCharge()
    {
        if (!_charge.isChargeable || !_charge.hasCharge)
            return;
        _charge.ConsumeCharge();
        _match.commands.ConsumeCueCharge(key);
    }

    /// <summary>Chips that are lacking are paid in gems; the server does the same without being told.</summary>
    public void Recharge()
    {
        if (lackingChips > 0)
        {
            _components.hardCurrency.ApplyDelta(-_components.currencyExchange.GetHardPrice(lackingChips));
            _components.softCurrency.ApplyDelta(lackingChips);
        }
        PayAndFill();
        _match.commands.RechargeCue(key);
    }

    /// <summary>Before each attempt.</summary>
    public void RechargeAutomatically()
    {
        if (_charge.hasCharge)
            return;
        if (!_charge.autoChargeEnabled)
            _components.cueOutOfChargeToShow.SetOutOfCharge(true);
        else if (lackingChips == 0)
        {
            Recharge();
            _components.cueChargeUpToShow.Set(true);
            // it may have been empty from the start
            _components.cueOutOfChargeToShow.SetOutOfCharge(false);
        }
    }

    /// <summary>Switched on, it fills an empty cue at once; the server does the same without being told.</summary>
    public void ToggleAutoCharge()
    {
        var isOn = !_charge.autoChargeEnabled;
        if (isOn && !_charge.hasCharge && lackingChips == 0)
            PayAndFill();
        _charge.SetAutoChargeUp(isOn);
        _match.commands.SetAutoChargeUp(key, isOn);
    }

    /// <summary>A second effect in the same shot cancels the first.</summary>
    public void SetPredictEffect(PredictConfig effect)
        => _components.cueDeck.SetCuePredictConfig(_components.cueDeck.cuePredictConfig == config.predictConfig ? effect : config.predictConfig);

    public void ResetPredictEffect() => _components.cueDeck.SetCuePredictConfig(config.predictConfig);

    private void PayAndFill()
    {
        _components.softCurrency.ApplyDelta(-_charge.softCurrencyPriceAmount);
        _charge.ChargeUp();
    }

    private CueLevelSpecification CreateSpecification() => new()
    {
        force = (float)parameters.physics.force,
        spin = (float)parameters.physics.spin,
        accuracy = (float)parameters.predict.accuracy,
        bounce = (float)parameters.predict.bounce,
    };

    private CuePredictParameters CreatePredict() => new()
    {
        accuracyPredictCoefficient = (float)parameters.predict.accuracyPredictCoefficient,
        bouncePredictCoefficient = (float)parameters.predict.bouncePredictCoefficient,
    };
}
