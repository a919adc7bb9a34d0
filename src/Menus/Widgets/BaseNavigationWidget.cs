using Client.Ui.Views.Badges;
using Common.Ui.Buttons;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui;

/// <summary>The tabs of a screen. Each stands for a section, and may carry a badge.</summary>
public abstract class BaseNavigationWidget<TMode> : BaseUiInputTogglesGroupController<NavigationUiInputToggleController<TMode>> where TMode : struct, Enum
{
    /// <summary>Only once the menu has chosen one.</summary>
    public TMode selectedSectionMode => selectedToggleController!.mode;

    public NavigationUiInputToggleController<TMode> GetToggleController(TMode mode) => toggleControllers.First(toggle => toggle.mode.Equals(mode));

    public void SetSelectedSection(TMode mode) => SetCurrentSelectedToggleController(GetToggleController(mode));

    public void SetBadge(TMode mode, BadgesCount count) => GetToggleController(mode).counterBadge.SetBadge(count);

    protected static Node SectionTab(TMode mode, string icon, string key)
    {
        var tab = Tab(icon, key, out NavigationUiInputToggleController<TMode> toggle).Add(New(out CounterBadgeWidget badge));
        badge.SetBadge(default);
        (toggle.mode, toggle.counterBadge) = (mode, badge);
        return tab;
    }
}

public sealed class NavigationUiInputToggleController<TMode> : BaseUiInputToggleController
{
    public TMode mode { get; internal set; }
    public CounterBadgeWidget counterBadge { get; internal set; }
}
