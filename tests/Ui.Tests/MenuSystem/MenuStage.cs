/*
 * Builds a working menu system for tests and plays the services it depends on: exception handler,
 * snapshot filler and texture pool. The constructor hooks the process driver to the engine's
 * update, creates the factory from the templates, injects the services and ends with the manager.
 * Tests call the manager, then Settle or single engine steps to let transitions run. Failures,
 * sounds and lent textures are recorded for the tests to check.
 */
using Orvex;
using QuarnMobile.Processes;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.ActivityMenuComponents.SnapshotBackground;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.MenuSystem.DependenciesInjector;
using QuarnMobile.Ui.Snapshots;

namespace Ui.Tests.MenuSystem;

/// Everything that menus need around them, stepped by hand.
internal sealed class MenuStage : IDefaultExceptionHandler, ISnapshotFiller, IRenderTexturesPool
{
    public const int Capacity = 5;
    public const int StartOrder = 300;

    private readonly ProcessorDriver _driver = new();
    private readonly HashSet<RenderTexture> _lent = [];

    public MenuStage(params BaseMenu[] templates)
    {
        // Ties the driver to the engine, so that one engine step also moves the processes on.
        new SceneObject("entry").AddComponent<Entry>().onUpdate = _driver.Update;
        var processor = new ParallelProcessor(_driver, this);
        var repository = new MenuPrefabsRepository();
        repository.TryAddPrefabs(templates);
        Nodes.Original<MenuFactory>(out var factory);
        // Works on a copy, so the shared original is not changed by Construct.
        factory = factory.Instantiate();
        factory.Construct(repository);
        root = factory.rootCanvas.sceneObject;
        var injector = new Builder()
            .RegisterInjection(processor)
            .RegisterInjection<IRenderTexturesPool>(this)
            .RegisterInjection<ISnapshotFiller>(this)
            .RegisterInjection<ISoundManager>(sounds)
            .RegisterInjection(new SnapshotBackgroundActivityMenuComponent.Context("open", "close"))
            .Build();
        pool = new MenusPool(factory, injector);
        var group = new MenuGroup.Model(new MenuGroup.Config { menuSortOrderStep = 2, capacity = Capacity }, StartOrder);
        manager = new MenuManager(processor, pool, group);
    }

    /// <summary>
    /// Initializers run before the constructor body, so a test must have created its engine before
    /// the stage.
    /// </summary>
    public Engine engine { get; } = Engine.current;
    public SceneObject root { get; }
    public MenusPool pool { get; }
    public MenuManager manager { get; }
    public SoundLog sounds { get; } = new();
    public List<Exception> failures { get; } = [];
    public int lentTextures => _lent.Count;
    public IRenderTexturesPool renderTexturesPool => this;

    public void Settle()
    {
        // Steps at least once, so an operation that was just started gets a frame before the
        // manager is asked.
        do
            engine.Step();
        while (manager.inTransition);
        engine.Step();
    }

    public void OnException(Exception exception) => failures.Add(exception);

    public void Fill(ref RenderTexture renderTexture, Canvas? below)
    {
        // as a filter does, it puts the result into another texture
        var other = Get();
        // The new texture is taken before the old one goes back, so the two differ. The caller's
        // reference is replaced and the number lent stays the same.
        Return(renderTexture);
        renderTexture = other;
    }

    public void PushRootCanvas(Canvas canvas) { }

    public void PopRootCanvas() { }

    public RenderTexture Get()
    {
        var texture = engine.renderer.CreateTexture(2, 2);
        _lent.Add(texture);
        return texture;
    }

    /// <summary>
    /// Fails the test when a texture comes back twice or was not lent here.
    /// </summary>
    public void Return(RenderTexture renderTexture) => Assert.True(_lent.Remove(renderTexture));

    private sealed class Entry : KelvoBehavior
    {
        /// <summary>
        /// Has to be set before the first engine step, as OnUpdate calls it without a check.
        /// </summary>
        public Action onUpdate = null!;

        protected override void OnUpdate() => onUpdate();
    }
}
