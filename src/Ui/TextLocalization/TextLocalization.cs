using System.Diagnostics.CodeAnalysis;
using Common.Localization;
using Orvex;

namespace Common.Ui.TextLocalization;

/// <summary>Writes the text of a key in the player's language, with values where the text has room for them.</summary>
public sealed class TextLocalization : KelvoBehavior
{
    private Text? _targetText;
    private string _key = "";
    private bool _localizeOnAwake = true;

    [SuppressMessage("Style", "IDE1006")]
    public string Key => _key;

    public Font font => targetText.font;

    private Text targetText => _targetText ??= GetOrAdd<Text>();

    private static QuarnMobile.Localization.IModel localization => LocalizationContainer.model!;

    /// <param name="localizeOnAwake">Not for texts that make no sense before they get their values.</param>
    public void SetUp(string key, bool localizeOnAwake) => (_key, _localizeOnAwake) = (key, localizeOnAwake);

    public void Format(object? value) => Format("{0}", value);

    public void Format(object? value1, object? value2) => Format("{0} {1}", value1, value2);

    public void Format(object? value1, object? value2, object? value3) => Format("{0} {1} {2}", value1, value2, value3);

    protected override void OnCreated()
    {
        if (_localizeOnAwake && _key.Length > 0)
            targetText.text = localization.GetText(_key);
    }

    /// <summary>Without a key the values stand side by side.</summary>
    private void Format(string patternWithoutKey, params object?[] values)
        => targetText.text = localization.Format(_key.Length == 0 ? patternWithoutKey : _key, values);
}
