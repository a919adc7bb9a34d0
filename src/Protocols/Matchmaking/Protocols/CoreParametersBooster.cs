/*
 * Describes the booster in play as a tree: a booster holds buffs, and a buff holds effects. The
 * effect classes add no fields of their own, so the class of an effect is what tells which cue
 * parameter its value bears on.
 */
using Common.DataTypes;

namespace Common.Matchmaking.Protocols.CoreParametersBooster;

public sealed class ServerContext
{
    /// <summary>
    /// May be null, which stands for no booster.
    /// </summary>
    public CoreParametersBooster? coreParametersBooster;

    public sealed class CoreParametersBooster
    {
        public required string key;
        public BoosterRarity rarity;
        public required Buff[] buffs;

        public sealed class Buff
        {
            public required string key;
            public int levelIndex;
            public required BaseEffect[] effects;

            public abstract class BaseEffect
            {
                public required string key;
                /// <summary>
                /// SetCoreParametersBoosterEffectActiveCommand carries the same flag along with an
                /// effect key.
                /// </summary>
                public bool isActive;
            }

            public abstract class BaseCoreParameterEffect : BaseEffect
            {
                public uint value;
            }

            public sealed class FirstStrikeForceEffect : BaseCoreParameterEffect;

            public sealed class SpinEffect : BaseCoreParameterEffect;

            public sealed class BounceEffect : BaseCoreParameterEffect;

            public sealed class AccuracyEffect : BaseCoreParameterEffect;

            public sealed class AccuracyPredictEffect : BaseCoreParameterEffect;

            public sealed class BouncePredictEffect : BaseCoreParameterEffect;

            public sealed class FirstStrikeProbabilityEffect : BaseCoreParameterEffect;
        }
    }
}
