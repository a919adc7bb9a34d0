/*
 * Keeps the open section of several screens in memory. The base class holds one enum value, which
 * starts as the constructor's argument and changes only through SetMode. The subclasses fix the
 * enum and the starting section, and the one for rewards can also go back to its start.
 */
using Views = Client.Ui.Views;

namespace Client.ViewModels
{
    /// <summary>Remembers, for one login, which section of a screen was open last.</summary>
    public abstract class BaseModeRepository<T>(T mode) where T : struct, Enum
    {
        public T currentMode { get; private set; } = mode;

        public void SetMode(T mode) => currentMode = mode;
    }

    namespace Equipment
    {
        public sealed class SectionModeRepository() : BaseModeRepository<Views.Equipment.SectionMode>(Views.Equipment.SectionMode.CuesCollection);
    }

    namespace Shop
    {
        public sealed class SectionModeRepository() : BaseModeRepository<Views.Shop.SectionMode>(Views.Shop.SectionMode.Offers);
    }

    namespace Shop.Currency
    {
        public sealed class TabModeRepository() : BaseModeRepository<Views.Shop.Currency.TabMode>(Views.Shop.Currency.TabMode.Hard);
    }

    namespace Rewards
    {
        public sealed class SectionModeRepository() : BaseModeRepository<Views.Rewards.SectionMode>(InitialMode)
        {
            private const Views.Rewards.SectionMode InitialMode = Views.Rewards.SectionMode.CuesCollection;

            /// <summary>
            /// Uses the constant that the constructor passes, so start and reset stay the same.
            /// </summary>
            public void Reset() => SetMode(InitialMode);
        }
    }
}
