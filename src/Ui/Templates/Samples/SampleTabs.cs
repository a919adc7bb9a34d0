using Common.Ui.Buttons;

namespace Ui.Templates.Samples;

public sealed class SampleTab : BaseUiInputToggleController;

public sealed class SampleTabs : BaseUiInputTogglesGroupController<SampleTab>;
