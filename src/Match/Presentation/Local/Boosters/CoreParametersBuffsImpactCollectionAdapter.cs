using System.Numerics;
using Client.Core.Hud;
using Common.Core.Common.Ui;
using Common.Core.Pool8Match;
using Common.Core.Pool8Match.Boosters;
using Common.DataTypes;
using Core.Pool8.Ui.Helpers;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Boosters;

/// <summary>Tells at the end of the one who plays what their buffs for the aiming lines do for this shot.</summary>
public sealed class CoreParametersBuffsImpactCollectionAdapter(bool isOpponent) : KelvoBehavior
{
    // from the table's lower corner, in radii of the cue ball
    private readonly Vector2 _screenPositionOffset = new(isOpponent ? -8 : 8, 0.32f);

    private CoreParametersBuffsImpactCollectionWidget _collectionWidget;
    private CoreParametersBoosterBuffImpactCalculator _calculator = null!;
    private Buff[] _buffs = [];
    private float[] _shownImpacts = [];
    private int _participantIndex;

    protected override Node Build() => Box(New(out _collectionWidget));

    protected override void OnStarted()
    {
        var match = Billiard8Pool.instance;
        _calculator = new CoreParametersBoosterBuffImpactCalculator(match, Billiard.instance.lastShownNicePredictModel);
        _participantIndex = isOpponent ? match.opponentParticipantIndex : match.playerParticipantIndex;
        var model = match.participants[_participantIndex].coreParametersBooster;
        if (model.hasBooster)
            _buffs = Array.FindAll(model.booster.buffs,
                static buff => Array.Exists(buff.effects, static effect => effect.effectImpactType == BoosterEffectImpactType.Predict));
        _shownImpacts = new float[_buffs.Length];
        _collectionWidget.Prepare(new()
        {
            buffImpactWidgetContexts = [.. _buffs.Select(static buff => new CoreParametersBuffImpactWidget.Context
            {
                buffIcon = buff.buffIcon, backgroundGradient = buff.backgroundGradient, impactValueText = CoreParticipantContextFactory.FormatImpact(0),
            })],
        });
        foreach (var widget in _collectionWidget.buffImpactWidgets)
            widget.sceneObject.SetActive(false);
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
            var widget = _collectionWidget.buffImpactWidgets[i];
            widget.SetImpactValueText(CoreParticipantContextFactory.FormatImpact(impact));
            widget.sceneObject.SetActive(impact > 0);
        }
    }

    protected override void OnLateUpdate()
    {
        if (_buffs.Length > 0)
            _collectionWidget.transform.position = new Vector3(GetPlace(), 0);
    }

    private Vector2 GetPlace()
    {
        var (leftUp, rightBottom) = Billiard.instance.screenTable.GetWallsScreenBorder();
        return new Vector2(isOpponent ? rightBottom.X : leftUp.X, rightBottom.Y) + CueBallOnScreen.radius * _screenPositionOffset;
    }
}
