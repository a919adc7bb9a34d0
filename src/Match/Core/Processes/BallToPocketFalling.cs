using System.Numerics;
using Common.Core.Components.FallingBalls;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using Common.Sounds;
using QuarnMobile.MathHelpers;
using QuarnMobile.SoundManager;

namespace Common.Core.Processes.BallFalling;

/// <summary>Shows balls on their way from the table into the pocket and on to the gutter. The physics has done with them.</summary>
public sealed class BallToPocketFalling
{
    private const float AdditionalMagnitudePart = 0.25f;

    private readonly PocketsConfig _pocketsConfig;
    private readonly IGutter _gutter;
    private readonly SoundsConfig _soundsConfig;
    private readonly ISoundManager _soundManager;
    private readonly IModel _fallingBallsModel;
    private readonly IController _fallingBallsController;
    private readonly IEvents _fallingBallsEvents;
    private readonly Dictionary<FallingBallInfo, ISound> _rollingSounds = [];

    public BallToPocketFalling(PocketsConfig pocketsConfig, IGutter gutter, SoundsConfig soundsConfig, ISoundManager soundManager,
        IModel fallingBallsModel, IController fallingBallsController, IEvents fallingBallsEvents)
    {
        _pocketsConfig = pocketsConfig;
        _gutter = gutter;
        _soundsConfig = soundsConfig;
        _soundManager = soundManager;
        _fallingBallsModel = fallingBallsModel;
        _fallingBallsController = fallingBallsController;
        _fallingBallsEvents = fallingBallsEvents;
        _fallingBallsEvents.onBallsClear += Clear;
    }

    public void Deinitialize()
    {
        _fallingBallsEvents.onBallsClear -= Clear;
        Clear();
    }

    public void Tick(float deltaTime)
    {
        // backwards, as those that have arrived are removed
        for (var i = _fallingBallsModel.ballFallingInfos.Count - 1; i >= 0; i--)
        {
            var info = _fallingBallsModel.ballFallingInfos[i];
            info.spentTime += deltaTime;
            var view = info.ball.viewTransform;
            view.rotation = view.rotation.AngularRotation(info.angularVelocity * deltaTime);
            if (info.spentTime > info.underTableMovementInfo.time)
            {
                Finish(info, i);
                continue;
            }
            if (info.spentTime > info.toWallMovementInfo.time)
                TryPlayBallRollingSound(info);
            view.position = GetPosition(info);
        }
    }

    private void Finish(FallingBallInfo info, int index)
    {
        _fallingBallsController.BallDrop(index);
        _gutter.AddBall(info.ball);
        if (_rollingSounds.Remove(info, out var sound))
            sound.Stop();
        _fallingBallsController.RemoveAt(index);
    }

    private Vector3 GetPosition(FallingBallInfo info)
    {
        var (toWall, rotation, underTable) = (info.toWallMovementInfo, info.rotationMovementInfo, info.underTableMovementInfo);
        if (info.spentTime <= toWall.time)
            return Vector3.Lerp(toWall.startPosition, toWall.endPosition, Ranges.InverseLerp(0, toWall.time, info.spentTime));
        if (info.spentTime <= rotation.time)
            return GetPositionInPocket(info, Ranges.InverseLerp(toWall.time, rotation.time, info.spentTime));
        return Vector3.Lerp(underTable.startPosition, underTable.endPosition,
            Ranges.InverseLerp(rotation.time, underTable.time, info.spentTime));
    }

    /// <summary>Circles inward while it sinks.</summary>
    private Vector3 GetPositionInPocket(FallingBallInfo info, float part)
    {
        var rotation = info.rotationMovementInfo;
        var distanceLeft = float.Clamp(_pocketsConfig.fallingToCenterMovementCurve.Evaluate(part), 0, 1);
        var offset = (rotation.startBallPosition - rotation.pocketPosition) * distanceLeft;
        if (rotation.additionalMagnitude > 0)
        {
            var additional = rotation.additionalMagnitude * float.Clamp(1 - part / AdditionalMagnitudePart, 0, 1);
            offset = offset.Normalized() * (offset.Length() + additional);
        }
        offset = Vector3.Transform(offset, Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(rotation.angle * part)));
        var height = float.Lerp(rotation.startBallPosition.Y, info.underTableMovementInfo.startPosition.Y, part);
        return (rotation.pocketPosition + offset) with { Y = height };
    }

    private void TryPlayBallRollingSound(FallingBallInfo info)
    {
        if (!_rollingSounds.ContainsKey(info))
            _rollingSounds.Add(info, _soundManager.PlaySound(_soundsConfig.pocketBallRollingSoundName, 0).SetLooped(true));
    }

    private void Clear()
    {
        foreach (var sound in _rollingSounds.Values)
            sound.Stop();
        _rollingSounds.Clear();
    }
}
