namespace Common.Core.Components.CoreParametersBooster;

public interface IEvents
{
    /// <summary>The effect's class, and whether it is in force now.</summary>
    event Action<Type, bool>? onEffectActiveChanged;
}
