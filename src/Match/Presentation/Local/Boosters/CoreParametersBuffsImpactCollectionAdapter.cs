using System.Numerics;
using Client.Core.Hud;
using Common.Core.Common.Ui;
using Common.Core.Pool8Match;
using Common.DataTypes;
using Common.Pool.Core.Processes.CoreParametersBoosters;
using Core.Pool8.Ui.Helpers;
using Orvex;
using static Orvex.Nodes;
using Effects = Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;

namespace Client.Core.Boosters;

/// <summary>Tells at a participant's end of the table what the buffs for the aiming lines do for this shot.</summary>
public sealed class CoreParametersBuffsImpactCollectionAdapter(bool isOpponent) : KelvoBehavior
{
    // from the table's lower corner, in radii of the cue ball
    private readonly Vector2 _screenPositionOffset = new(isOpponent ? -8 : 8, 0.32f);

    private CoreParametersBuffsImpactCollectionWidget _collectionWidget;
    private CoreParametersBoosterBuffImpactCalculator _calculator = null!;
    private Effects[] _buffs = [];
    private float[] _shownImpacts = [];
    private int _participantIndex;

    protected override Node Build() => Box(New(out _collectionWidget));

    protected override void OnStarted()
    {
        var match = Billiard8Pool.instance;
        _participantIndex = isOpponent ? match.opponentParticipantIndex : match.playerParticipantIndex;
        var participant = match.participants[_participantIndex];
        var deck = participant.cuesDeckModel.context;
        var coefficients = new CuePredictParameters
        {
            accuracyPredictCoefficient = deck.accuracyPredictCoefficient, bouncePredictCoefficient = deck.bouncePredictCoefficient,
        };
        _calculator = new CoreParametersBoosterBuffImpactCalculator(Billiard.instance.lastShownNicePredictModel, () => coefficients);
        var buffs = participant.coreParametersBooster is { hasBooster: true } model
            ? Array.FindAll(model.booster.buffs,
                static buff => Array.Exists(buff.effects, static effect => effect.effectImpactType == BoosterEffectImpactType.Predict))
            : [];
        _buffs = Array.ConvertAll(buffs, static buff => new Effects { effects = Array.ConvertAll(buff.effects, Convert) });
        _shownImpacts = new float[_buffs.Length];
        _collectionWidget.Prepare(new()
        {
            buffImpactWidgetContexts = [.. buffs.Select(static buff => new CoreParametersBuffImpactWidget.Context
            {
                buffIcon = buff.buffIcon, backgroundGradient = buff.backgroundGradient, impactValueText = CoreParticipantContextFactory.FormatImpact(0),
            })],
        });
    }

    protected override void OnUpdate()
    {
        var isOnTurn = Billiard8Pool.instance.currentPlayerIndex == _participantIndex;
        for (var i = 0; i < _buffs.Length; i++)
        {
            var impact = isOnTurn ? _calculator.CalculateBuffImpact(_buffs[i]) : 0;
            if (impact == _shownImpacts[i])
                continue;
            _shownImpacts[i] = impact;
            _collectionWidget.buffImpactWidgets[i].SetImpactValueText(CoreParticipantContextFactory.FormatImpact(impact));
        }
    }

    protected override void OnLateUpdate()
    {
        if (_buffs.Length > 0)
            _collectionWidget.SetPosition(GetPlace());
    }

    private static Effects.BaseEffect Convert(BaseBuffEffect effect)
    {
        Effects.BaseEffect converted = effect switch
        {
            AccuracyBuffEffect => new Effects.AccuracyBuffEffect(),
            AccuracyPredictBuffEffect => new Effects.AccuracyPredictBuffEffect(),
            BounceBuffEffect => new Effects.BounceBuffEffect(),
            BouncePredictBuffEffect => new Effects.BouncePredictBuffEffect(),
            _ => throw new ArgumentOutOfRangeException(nameof(effect), effect, null),
        };
        converted.value = effect.value;
        return converted;
    }

    private Vector2 GetPlace()
    {
        var (leftUp, rightBottom) = Billiard.instance.screenTable.GetWallsScreenBorder();
        return new Vector2(isOpponent ? rightBottom.X : leftUp.X, rightBottom.Y) + CueBallOnScreen.radius * _screenPositionOffset;
    }
}
