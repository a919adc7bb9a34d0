namespace QuarnMobile.Localization;

/// <summary>Marks a field of a view configuration that holds the key of a text.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class CheckExistingLocalizationAttribute : Attribute;
