/*
 * Binds the generic toggle bases to one tab type, so that SampleParts can name both in its tab
 * bar.
 */
using Common.Ui.Buttons;

namespace Ui.Tests.Templates.Samples;

public sealed class SampleTab : BaseUiInputToggleController;

public sealed class SampleTabs : BaseUiInputTogglesGroupController<SampleTab>;
