using Orvex;

namespace Common.Sounds;

/// <summary>The sound of each event in the game, by the name that the sound manager knows.</summary>
public class SoundsConfig
{
    public CurveConfig hitCueVolumeCurve = null!;
    public CurveConfig hitBallVolumeCurve = null!;
    public CurveConfig hitBallPitchCurve = null!;
    public CurveConfig hitWallVolumeCurve = null!;

    public string hitCueSoundName { get; init; } = "hit_cue";
    public string hitBallSoundName { get; init; } = "hit_ball";
    public string hitWallSoundName { get; init; } = "hit_wall";
    public string ballGutterRollingSoundName { get; init; } = "ball_gutter_rolling";
    public string pocketBallRollingSoundName { get; init; } = "pocket_ball_rolling";
    public string matchWrongTapName { get; init; } = "match_wrong_tap";

    public string playerTurnSoundName { get; init; } = "player_turn";
    public string opponentTurnSoundName { get; init; } = "opponent_turn";
    public string foulSoundName { get; init; } = "foul";
    public string inARowSoundName { get; init; } = "in_a_row";
    public string ballTypeDefinedSoundName { get; init; } = "ball_type_defined";
    public string fireworksLoopSoundName { get; init; } = "fireworks_loop";

    public string modalMenuShowSoundName { get; init; } = "modal_menu_show";
    public string modalMenuHideSoundName { get; init; } = "modal_menu_hide";
    public string buttonTapSoundName { get; init; } = "button_tap";

    public float GetHitCueSoundVolume(float force) => hitCueVolumeCurve.Evaluate(force);

    public float GetHitBallSoundVolume(float intensity) => hitBallVolumeCurve.Evaluate(intensity);

    public float GetHitBallSoundPitch(float intensity) => hitBallPitchCurve.Evaluate(intensity);

    public float GetHitWallSoundVolume(float intensity) => hitWallVolumeCurve.Evaluate(intensity);

    /// <summary>Stretches a curve over times and values of its own.</summary>
    public class CurveConfig
    {
        public Curve curve = null!;
        public float minValue;
        public float maxValue;
        public float minTime;
        public float maxTime;

        public float Evaluate(float time)
        {
            var part = minTime == maxTime ? 0 : Math.Clamp((time - minTime) / (maxTime - minTime), 0, 1);
            return minValue + (maxValue - minValue) * curve.Evaluate(part);
        }
    }
}
