using System.Numerics;
using com.world.bases.consts;

namespace com.game.module.Guide;

// The light on the target, the arrow, and the elf with its words.
public sealed partial class GuideView
{
    private const int ElfModel = 600006;
    private const float
        WordsAside = 180,
        WordsAbove = 80,
        ElfAside = 100,
        ElfScale = 150,
        ElfSize = 56;

    [Child("GuideArrow/Guide")] private SceneObject arrow;
    [Child("GuideArrow/Guide/Arrow")] private SceneObject finger;
    [Child("GuideArrow/Guide/ArrowJoy")] private SceneObject stickFinger;
    [Child("GuideEffect")] private SceneObject highlight;
    [Child("npcTalk")] private SceneObject bubble;
    [Child("npcTalk/msg")] private Label words;
    [Child("npcTalk/bg")] private Widget elfHolder;

    private Vector3 _orgMsgPos, oleModePos;
    private float offsetX;
    private BaseDisplay? elfNDisplay;

    /// <summary>What the cards took of the screen when the words were placed.</summary>
    private Bounds cards = Bounds.None;

    /// <summary>The size for which the target was lifted.</summary>
    private Vector2 window;

    /// <summary>Shifts light and arrow to the right, for the next step only.</summary>
    public void SetOffset(float value) => offsetX = value;

    protected override void HandleBeforeCloseView() => HideHint();

    private void InitHint()
    {
        _orgMsgPos = words.Transform.LocalPosition;
        oleModePos = elfHolder.Transform.LocalPosition;
        HideHint();
    }

    private void HideHint()
    {
        foreach (var part in (SceneObject[])[arrow, highlight, bubble]) part.SetActive(false);
    }

    public void ShowGuideArrow()
    {
        if (Target is not { } target) return;
        if (target.Get<BoxCollider>() is not { } box)
        {
            Log.Error("被指引的对象需要有BoxCollider组件，来表示这个组件的宽高，便于指引箭头准确的计算指引位置");
            return;
        }
        var point = target.Transform.Position + (box.Center with { Z = 0 } + Vector3.UnitX * offsetX) * bubble.Transform.WorldScale;
        highlight.Transform.Position = arrow.Transform.Position = point;
        var teachesStick = GuideScriptManager.Instance.curGuideType == GuideType.GuideFirstFight1;
        finger.SetActive(!teachesStick);
        stickFinger.SetActive(teachesStick);
        highlight.SetActive(true);
        arrow.SetActive(true);
        AdjustTalkPos();
    }

    private void ShowWordsAlone()
    {
        HideHint();
        AdjustTalkPos();
    }

    public void AdjustTalkPos()
    {
        bubble.SetActive(_guideTip is not (null or "" or "0"));
        words.Text = _guideTip ?? "";
        if (Target is { } target) StandBeside(target);
        else
        {
            elfHolder.Transform.LocalScale = Vector3.One;
            elfHolder.Transform.LocalPosition = oleModePos;
            words.Transform.LocalPosition = _orgMsgPos;
        }
        StepAside();
    }

    /// <summary>A card may come or go while the words are read, and what is pointed at has another place in another window.</summary>
    public override void Update()
    {
        if (arrow.ActiveSelf && window != UIRoot.ViewSize)
        {
            window = UIRoot.ViewSize; // before pointing again: it may have another size by then, for which nothing has its place yet
            WhileOpen.After(0, PointAgain);
        }
        else if (bubble.ActiveSelf && AreaOfCards() != cards) AdjustTalkPos();
    }

    private void PointAgain()
    {
        LiftTarget();
        ShowGuideArrow();
    }

    /// <summary>Words and elf stand on that side of the target which is nearer to the middle of the screen.</summary>
    private void StandBeside(SceneObject target)
    {
        var at = bubble.Transform.InversePoint(target.Transform.Position) with { Z = 0 };
        var (right, up) = (at.X < 0 ? 1 : -1, at.Y < 0 ? 1 : -1);
        elfHolder.Transform.LocalScale = new(-right, 1, 1);
        elfHolder.Transform.LocalPosition = at + Vector3.UnitX * right * ElfAside;
        words.Transform.LocalPosition = at + new Vector3(right * WordsAside, up * WordsAbove, 0);
        arrow.Transform.LocalScale = new(1, up, 1);
    }

    /// <summary>Neither what is pointed at nor a card is covered, nor the tabs of which the words may speak, as far as the screen has room.</summary>
    private void StepAside()
    {
        var space = bubble.Transform;
        var elf = elfHolder.Transform.LocalPosition;
        var half = new Vector3(ElfSize / 2, ElfSize / 2, 0);
        var speakers = WidgetBounds.Of(words.Object, space).With(elf - half).With(elf + half);
        cards = AreaOfCards();
        Bounds[] taken = [Target is { } target ? WidgetBounds.Of(target, space) : Bounds.None, cards];
        var free = FreePlace.WayTo(speakers, [.. taken, .. TabsBeside(lifted?.Home).Select(tab => WidgetBounds.Of(tab, space))], UIRoot.ViewSize)
            ?? FreePlace.WayTo(speakers, taken, UIRoot.ViewSize) ?? Vector2.Zero;
        var way = new Vector3(free, 0);
        elfHolder.Transform.LocalPosition += way;
        words.Transform.LocalPosition += way;
    }

    /// <summary>Those of the window to which an object belongs; the rows of its lists are none.</summary>
    private static IEnumerable<SceneObject> TabsBeside(SceneObject? window)
    {
        while (window?.Parent is { } above && above != ViewTree.go && above != ViewTree.city && above != ViewTree.battle) window = above;
        return window?.GetAllBelow<Toggle>(includeInactive: false).Where(static tab => tab.Group != 0 && tab.Object.GetAbove<ScrollView>() == null)
            .Select(static tab => tab.Object) ?? [];
    }

    private Bounds AreaOfCards()
    {
        var area = Bounds.None;
        foreach (var view in ViewManager.openViewList)
            if (view is ICard && view.gameObject is { ActiveInWorld: true } card && WidgetBounds.Of(card, bubble.Transform) is { IsEmpty: false } its)
                area = area.With(its.Min).With(its.Max);
        return area;
    }

    private void ShowCompanion()
    {
        if (elfNDisplay != null) WhileOpen.After(0, ElfPlayGuideAction);
        else if (BaseDataMgr.instance.GetDataListByType<SysElfVo>().Find(static row => row.model == ElfModel) is { } row)
            elfNDisplay = DisplayCreater.CreateElfN(new() { m_ElfId = row.id, ModelLoadCallBack = LoadModelComplete }, false, false, DisplayType.ELFN_Mode);
    }

    private void LoadModelComplete(BaseDisplay display)
    {
        if (gameObject == null)
        {
            display.Dispose();
            return;
        }
        var elf = display.GoBase;
        elf.SetParent(elfHolder.Object);
        elf.Transform.LocalPosition = new(0, -30, -300);
        elf.Transform.LocalScale = new(ElfScale);
        elf.SetLayer(elfHolder.Object.Layer);
        foreach (var part in elf.GetAllBelow<Renderer>(includeInactive: true)) part.OverWidget = elfHolder;
        elf.SetActive(true);
        display.ChangeDire(3);
        WhileOpen.After(0, ElfPlayGuideAction);
    }

    private void ElfPlayGuideAction() => elfNDisplay?.GoBase.GetBelow<ClipAnimation>()?.Play("guide");
}
