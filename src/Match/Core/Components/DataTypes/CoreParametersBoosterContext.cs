/*
 * Describes a participant's optional booster as a tree: a booster has buffs, and a buff has
 * effects. CoreParametersBooster.Component reads this tree directly and flips isActive inside it,
 * so the objects are shared state.
 */
using Common.DataTypes;
using Orvex;

namespace Common.Core.Components.DataTypes;

public class CoreParametersBoosterContext
{
    public CoreParametersBooster? coreParametersBooster;

    public class CoreParametersBooster
    {
        public Sprite boosterIcon = null!;
        public Gradient backgroundGradient = null!;
        public string titleText = null!;
        /// <summary>
        /// Order matters: lookups by effect class or key return the first match.
        /// </summary>
        public Buff[] buffs = [];

        public class Buff
        {
            public Sprite buffIcon = null!;
            public Gradient backgroundGradient = null!;
            public int level;
            public string buffName = null!;
            public Color buffNameColor;
            /// <summary>
            /// Empty by default, so a buff without effects can be searched but matches nothing.
            /// </summary>
            public BaseEffect[] effects = [];

            /// <summary>An effect's class says what it acts on.</summary>
            public abstract class BaseEffect
            {
                public string effectKey = null!;
                public BoosterEffectImpactType effectImpactType;
                public bool isActive;

                /// <summary>0.15 for 15 %.</summary>
                public float value;
            }

            /// <summary>
            /// Empty on purpose: lookups compare the exact class, so a new kind of effect needs its
            /// own class here.
            /// </summary>
            public sealed class FirstStrikeForceBuffEffect : BaseEffect;
            public sealed class SpinBuffEffect : BaseEffect;
            public sealed class BounceBuffEffect : BaseEffect;
            public sealed class AccuracyBuffEffect : BaseEffect;
            public sealed class AccuracyPredictBuffEffect : BaseEffect;
            public sealed class BouncePredictBuffEffect : BaseEffect;
            public sealed class FirstStrikeProbabilityBuffEffect : BaseEffect;
        }
    }
}
