using Common.Core.Components.SelectedCue;
using Common.Core.Visualizers.Cue;

namespace Common.Pool.Core.Processes.Cue;

/// <summary>Lays the selected cue on the table.</summary>
public sealed class CueDeckRefresher
{
    private readonly ICue _cue;
    private readonly IModel _selectedCueModel;
    private bool _isDirty;

    public CueDeckRefresher(ICue cue, IModel selectedCueModel, IEvents selectedCueEvents)
    {
        _cue = cue;
        _selectedCueModel = selectedCueModel;
        selectedCueEvents.onCurrentCueChanged += () => _isDirty = true;
        UpdateCue();
    }

    public void Tick()
    {
        if (!_isDirty)
            return;
        UpdateCue();
        _isDirty = false;
    }

    private void UpdateCue()
    {
        if (_selectedCueModel.hasContext)
            _cue.Prepare(_selectedCueModel.cuePrefab);
    }
}
