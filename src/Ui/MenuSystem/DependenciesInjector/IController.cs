using Orvex;

namespace QuarnMobile.Ui.MenuSystem.DependenciesInjector;

public interface IController
{
    /// <summary>Fills the marked fields of all components on the same object.</summary>
    void ExecuteInject(KelvoBehavior rootKelvoBehavior);
}
