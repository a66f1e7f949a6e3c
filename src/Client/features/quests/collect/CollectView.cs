/*
 * Runs a gathering from reach to end. A trap or monster in reach leads to CollectStart, which
 * takes the id, sets the times and asks the server; on its consent Begin shows the bar and starts
 * the clock again. Update fills the bar and, when the time is up, hides it and reports the end,
 * and the stop event clears the id through Rest. While collectId is not 0, CollectStart lets no
 * other target through.
 */
namespace com.game.module.Collect;

/// <summary>The bar that fills while the player gathers. It is open all the time, and keeps the time.</summary>
public sealed partial class CollectView : BaseView<CollectView>
{
    private const float COLLECT_TIME = 5, PROTECTION_TIME = 8, MonsterTime = 2.5f, GlowHeight = 1.5f;
    private const uint SkyDrop = 40019;

    [Child] private SceneObject collect;
    [Child("collect/ts")] private Label labText;
    [Child("collect/foreground")] private Sprite slider;

    /// <summary>How long an unanswered start keeps the next one away, and how long the gathering takes.</summary>
    private float protectionTime, collectTime;
    private double startTime;
    private string? text;

    public override string url => "UI/Main/Collect.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool waiting => false;
    public override bool IsCloseCantrol => false;

    /// <summary>What is being gathered; 0 for nothing.</summary>
    public uint collectId { get; set; }

    public bool IsShow => isInited && collect is { IsDestroyed: false, ActiveSelf: true };

    /// <summary>
    /// The events are heard only from HandleAfterOpenView on, so CollectMode calls this before it
    /// raises one for something in reach.
    /// </summary>
    [At(EnterScene.OpenCollect)]
    public static void KeepOpen()
    {
        if (!Instance.IsOpened) Instance.OpenView();
    }

    public void CollectStart(DisplayVo vo, CollectType type)
    {
        var trap = (vo as TrapVo)?.SysTrapVo;
        if (!IsOpened || collectId != 0 || trap?.id == SkyDrop && !ResourceFightMode.Instance.CanCollectSkyDropItem()) return;
        collectId = (uint)vo.Id;
        startTime = Clock.RealTime;
        // A refusal is forgotten only for a new target. This must come before the start is sent,
        // which overwrites the id compared here.
        if (CollectMode.Instance.collectId != collectId) CollectMode.Instance.isCollect = false;
        (collectTime, protectionTime, text) = type switch
        {
            CollectType.Trap when trap != null => (trap.collect_time, PROTECTION_TIME, trap.text),
            CollectType.Monster => (MonsterTime, 0, Word("CollectView_100")),
            _ => (COLLECT_TIME, PROTECTION_TIME, text),
        };
        MountMode.Instance.MountDown();
        CollectMode.Instance.CollectStart(collectId, type);
    }

    public void CollectStop(uint id)
    {
        // An id that is not the present one is ignored, so leaving one trap does not end the
        // gathering of another.
        if (!IsOpened || id != collectId) return;
        Rest();
        CollectMode.Instance.CollectQuit();
    }

    public override void Update()
    {
        var gone = Clock.RealTime - startTime;
        if (!IsShow)
        {
            // While the bar is hidden, the id is held until the reply comes or the protection time
            // is over. An unanswered trap is let go after 8 seconds; a monster has 0, so its id
            // can be gone before the answer, and Begin must set it again.
            if (gone > protectionTime) collectId = 0;
        }
        else if (gone <= collectTime) slider.FillAmount = collectTime > 0 ? (float)gone / collectTime : 1;
        else
        {
            // With the bar hidden, later updates take the first branch, so the end is reported
            // just once.
            collect.SetActive(false);
            CollectMode.Instance.CollectEnd();
        }
    }

    protected override void HandleAfterOpenView()
    {
        Rest();
        WhileOpen.Listen<DisplayVo>(CollectMode.Instance, CollectMode.EVENT_COLLECTIN_TRAP, trap => CollectStart(trap, CollectType.Trap));
        WhileOpen.Listen<DisplayVo>(CollectMode.Instance, CollectMode.EVENT_COLLECTIN_MONSTER, Catch);
        WhileOpen.Listen<uint>(CollectMode.Instance, CollectMode.EVENT_COLLECTSTART, Begin);
        WhileOpen.Listen<uint>(CollectMode.Instance, CollectMode.EVENT_COLLECTOUT, CollectStop);
        WhileOpen.Listen(CollectMode.Instance, Rest, CollectMode.EVENT_COLLECTSTOP);
        WhileOpen.Listen(MapMode.Instance, CollectMode.Instance.CollectOut, MapMode.CHANGE_MAP_OVER);
    }

    protected override void HandleBeforeCloseView() => Rest();

    private void Catch(DisplayVo monster)
    {
        CollectStart(monster, CollectType.Monster);
        if (AppMap.Instance.GetMonster($"{monster.Id}")?.GoBase is not { IsDestroyed: false } body) return;
        EffectMgr.Instance.CreateMainEffect(
            EffectId.MAIN_COLLECT, body.Transform.Position, createdCallback: static glow => glow?.Transform.Position += new System.Numerics.Vector3(0, GlowHeight, 0));
    }

    private void Begin(uint id)
    {
        collectId = id;
        startTime = Clock.RealTime;
        slider.FillAmount = 0;
        collect.SetActive(true);
        // An empty text leaves the label as it was.
        if (!string.IsNullOrEmpty(text)) labText.Text = text;
    }

    private void Rest()
    {
        collectId = 0;
        collect.SetActive(false);
    }
}
