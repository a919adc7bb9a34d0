/*
 * Records how far the cue is pulled, together with the force.
 */
using Quelnum;

namespace Common.Core.Replay.HistoryActions;

public sealed class SetCuePullHistoryAction : BaseTimeHistoryAction
{
    public float cuePullValue;
    public quelnum forceNorm;

    public override void Serialize(BinaryWriter writer)
    {
        base.Serialize(writer);
        writer.Write(cuePullValue);
        writer.Write(forceNorm);
    }

    public override void Deserialize(BinaryReader reader)
    {
        base.Deserialize(reader);
        // Both reads take 4 bytes, so swapping them would raise no error and only give wrong
        // numbers.
        cuePullValue = reader.ReadSingle();
        forceNorm = reader.ReadQuelnum();
    }
}
