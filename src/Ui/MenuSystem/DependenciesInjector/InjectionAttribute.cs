namespace QuarnMobile.Ui.MenuSystem.DependenciesInjector;

/// <summary>Marks a field, private or protected, that is filled by its exact type before the menu is constructed.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class InjectionAttribute : Attribute;
