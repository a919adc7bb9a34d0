/*
 * Builds the menu system, the snapshot backgrounds and the sound of a run, then publishes part of
 * them in static containers for widgets to find. The constructor goes from the menu factory to the
 * texture pool, the sound manager and the injector, and only then to the menu pool and manager
 * that need them all. Dispose withdraws the containers first and shuts down the objects
 * afterwards. Each Put in the constructor needs its Pop there, or a later run would find leftovers
 * from this one.
 */
using Client.StaticContainers;
using Client.Ui;
using Client.ViewConfigs;
using Common.Core.Configuration;
using Common.MusicController;
using Common.Ui.Buttons;
using Orvex;
using Quarn;
using QuarnMobile.Gyroscope;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Processes;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.ActivityMenuComponents.SnapshotBackground;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.Snapshots;
using Injections = QuarnMobile.Ui.MenuSystem.DependenciesInjector.Builder;
using MusicController = Common.MusicController.Component;

namespace Client.PlatformOrvex;

/// <summary>The menus and the sound of one run, with their configurations. Widgets find it all in static containers meanwhile.</summary>
public sealed class Presentation : IDisposable
{
    private const int DragBaseDensity = 200;

    /// <summary>
    /// Static, so all instances share it; it sets the size limit and the initial number of the
    /// snapshot textures.
    /// </summary>
    private static readonly MenusBackgroundSnapshotConfig _menusBackgroundSnapshotConfig = new();

    private readonly QuarnMobile.SoundManager.Root _soundManagerRoot;
    private readonly MusicController _musicController;

    public Presentation(SceneObject rootGo, ParallelProcessor parallelProcessor, Preferences preferences)
    {
        // First, because the snapshot filler needs the factory's root canvas. It uses
        // menuPrefabsRepository, which its property initializer has already set before this body
        // runs.
        menuFactory = CreateMenuFactory(rootGo);
        var (width, height) = RenderTextureRectSizeCalculator.Calculate(_menusBackgroundSnapshotConfig.renderTextureMaxSize);
        renderTexturesPool = new RenderTexturesPool(width, height, _menusBackgroundSnapshotConfig.initialRenderTexturesPoolSize);
        snapshotFiller = new SnapshotFiller(renderTexturesPool, new BlurRenderTextureModifier());
        snapshotFiller.PushRootCanvas(menuFactory.rootCanvas);

        var sounds = coreConfiguration.soundsConfig;
        _soundManagerRoot = new QuarnMobile.SoundManager.Root(coreConfiguration.soundManagerConfig, rootGo, preferences);
        _musicController = new MusicController(_soundManagerRoot.musicController);
        // wanted all the time, so they are kept ready
        soundManager.LoadSoundBank(sounds.commonSoundBankName);

        // Menus get what is registered here. The pool and the filler are registered under their
        // interfaces, so a component has to ask for those types, and both refer to the same
        // texture pool.
        var injector = new Injections()
            .RegisterInjection(soundManager)
            .RegisterInjection(parallelProcessor)
            .RegisterInjection<IRenderTexturesPool>(renderTexturesPool)
            .RegisterInjection<ISnapshotFiller>(snapshotFiller)
            .RegisterInjection(new SnapshotBackgroundActivityMenuComponent.Context(sounds.modalMenuShowSoundName, sounds.modalMenuHideSoundName))
            .Build();
        menusPool = new MenusPool(menuFactory, injector);
        // The group "Main" has to be among MenuGroupConfig.GroupConfigs, from which
        // menuGroupSystem is built.
        mainFlowMenuManager = new MenuManager(parallelProcessor, menusPool, menuGroupSystem.groups["Main"]);
        ScrollRectUtilities.AdjustDragThreshold(DragBaseDensity);
        gyroscope = new Gyroscope(parallelProcessor);

        // Published last, when all the objects are complete.
        SoundsConfigContainer.Put(sounds);
        SoundManagerStaticContainer.Put(soundManager);
        MusicControllerStaticContainer.Put(_musicController);
        CoreConfigurationStaticContainer.Put(coreConfiguration);
        GyroscopeContainer.Put(gyroscope);
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
    }

    public Configuration configuration { get; } = new ConfigFactory().Create();
    public CoreConfiguration coreConfiguration { get; } = new CoreConfigurationLoader().Load();
    public MenuPrefabsRepository menuPrefabsRepository { get; } = new();
    public MenuGroup.System menuGroupSystem { get; } = new(MenuGroupConfig.GroupConfigs);
    public MenuFactory menuFactory { get; }
    public MenusPool menusPool { get; }
    public MenuManager mainFlowMenuManager { get; }
    public RenderTexturesPool renderTexturesPool { get; }
    public SnapshotFiller snapshotFiller { get; }
    public Gyroscope gyroscope { get; }
    /// <summary>
    /// Reads through _soundManagerRoot, so in the constructor it can't be used before that field is
    /// assigned.
    /// </summary>
    public ISoundManager soundManager => _soundManagerRoot.soundManager;
    public Common.MusicController.IMusicController musicController => _musicController;

    /// <summary>
    /// Pops in the reverse order of the puts, and before anything is disposed, so the containers
    /// don't offer a dead object. The music controller goes before the sound root it was built on.
    /// </summary>
    public void Dispose()
    {
        UiInputSingleTouchLimiterStaticContainer.Pop();
        GyroscopeContainer.Pop();
        CoreConfigurationStaticContainer.Pop();
        MusicControllerStaticContainer.Pop();
        SoundManagerStaticContainer.Pop();
        SoundsConfigContainer.Pop();
        gyroscope.Deinitialize();
        _musicController.Dispose();
        _soundManagerRoot.Dispose();
        renderTexturesPool.Dispose();
    }

    private MenuFactory CreateMenuFactory(SceneObject rootGo)
    {
        // The out argument is set while the node is being made, so the factory is already attached
        // to the root object when Construct hands it the prefabs.
        new Node(rootGo).Add(Nodes.New(out MenuFactory factory));
        factory.Construct(menuPrefabsRepository);
        return factory;
    }
}
