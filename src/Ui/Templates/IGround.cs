using Orvex;

namespace Ui.Templates;

/// <summary>What texts and signs stand on, and so what colour they have.</summary>
public interface IGround
{
    Color Ink(bool isQuiet);
}
