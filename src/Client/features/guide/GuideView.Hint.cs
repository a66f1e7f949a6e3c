/*
 * Places the hint of a guide step: light and arrow on the target, with the elf and its words
 * beside it. InitHint must run first, since it notes the resting positions that AdjustTalkPos
 * restores when there is no target. ShowGuideArrow handles steps with a target and ShowWordsAlone
 * those with only words; both end in AdjustTalkPos. The elf's model loads separately through
 * ShowCompanion and plays its gesture when ready.
 */
using System.Numerics;
using com.world.bases.consts;

namespace com.game.module.Guide;

// The light on the target, the arrow, and the elf with its words.
public sealed partial class GuideView
{
    private const int ElfModel = 600006;
    private const float WordsAside = 180, WordsAbove = 80, ElfAside = 100, ElfScale = 150;

    [Child("GuideArrow/Guide")] private SceneObject arrow;
    [Child("GuideArrow/Guide/Arrow")] private SceneObject finger;
    [Child("GuideArrow/Guide/ArrowJoy")] private SceneObject stickFinger;
    [Child("GuideEffect")] private SceneObject highlight;
    [Child("npcTalk")] private SceneObject bubble;
    [Child("npcTalk/msg")] private Label words;
    [Child("npcTalk/bg")] private Widget elfHolder;

    /// <summary>
    /// Where words and elf stand when no target draws them aside, as the template has them.
    /// </summary>
    private Vector3 _orgMsgPos, oleModePos;
    private float offsetX;
    private BaseDisplay? elfNDisplay;

    /// <summary>Shifts light and arrow to the right, for the next step only.</summary>
    public void SetOffset(float value) => offsetX = value;

    protected override void HandleBeforeCloseView() => HideHint();

    private void InitHint()
    {
        (_orgMsgPos, oleModePos) = (words.Transform.LocalPosition, elfHolder.Transform.LocalPosition);
        HideHint();
    }

    private void HideHint()
    {
        foreach (var part in (SceneObject[])[arrow, highlight, bubble]) part.SetActive(false);
    }

    public void ShowGuideArrow()
    {
        // Without a target the hint stays just as it is, neither moved nor hidden.
        if (Target is not { } target) return;
        // The collider's centre tells where to point, as the target's own origin may lie off its
        // middle.
        if (target.Get<BoxCollider>() is not { } box)
        {
            Log.Error("被指引的对象需要有BoxCollider组件，来表示这个组件的宽高，便于指引箭头准确的计算指引位置");
            return;
        }
        // Centre and offset are in interface units, and the bubble's world scale turns them into
        // world units. With centre (10, 5, 2), offset 20 and scale 0.01, the point lies (0.3,
        // 0.05, 0) from the target's origin.
        var point = target.Transform.Position + (box.Center with { Z = 0 } + Vector3.UnitX * offsetX) * bubble.Transform.WorldScale;
        highlight.Transform.Position = arrow.Transform.Position = point;
        // The step that teaches the joystick has a finger of its own; just one of the two shows.
        var teachesStick = GuideScriptManager.Instance.curGuideType == GuideType.GuideFirstFight1;
        finger.SetActive(!teachesStick);
        stickFinger.SetActive(teachesStick);
        highlight.SetActive(true);
        arrow.SetActive(true);
        AdjustTalkPos();
    }

    private void ShowWordsAlone()
    {
        // Hiding comes first, because it also hides the bubble, which the next call shows again if
        // there are words.
        HideHint();
        AdjustTalkPos();
    }

    /// <summary>Words and elf stand on that side of the target which is nearer to the middle of the screen.</summary>
    public void AdjustTalkPos()
    {
        // "0" counts as no words, like null and an empty text.
        bubble.SetActive(_guideTip is not (null or "" or "0"));
        words.Text = _guideTip ?? "";
        var (elf, text) = (elfHolder.Transform, words.Transform);
        if (Target is not { } target)
        {
            (elf.LocalScale, elf.LocalPosition, text.LocalPosition) = (Vector3.One, oleModePos, _orgMsgPos);
            return;
        }
        // Measured from the bubble's origin, so the signs of X and Y tell on which side of it the
        // target lies.
        var at = bubble.Transform.InversePoint(target.Transform.Position) with { Z = 0 };
        // A target at (-200, 150) gives right 1 and up -1: the elf stands at (-100, 150),
        // mirrored, and the words at (-20, 70). Exactly 0 counts as right of or above the middle.
        var (right, up) = (at.X < 0 ? 1 : -1, at.Y < 0 ? 1 : -1);
        (elf.LocalScale, elf.LocalPosition) = (new(-right, 1, 1), at + Vector3.UnitX * right * ElfAside);
        text.LocalPosition = at + new Vector3(right * WordsAside, up * WordsAbove, 0);
        // Flips the arrow upside down when the words stand below the target.
        arrow.Transform.LocalScale = new(1, up, 1);
    }

    private void ShowCompanion()
    {
        // An elf made earlier is used again and only repeats its gesture. If no row has the model,
        // the words appear without an elf.
        if (elfNDisplay != null) WhileOpen.After(0, ElfPlayGuideAction);
        else if (BaseDataMgr.instance.GetDataListByType<SysElfVo>().Find(static row => row.model == ElfModel) is { } row)
            elfNDisplay = DisplayCreater.CreateElfN(new() { m_ElfId = row.id, ModelLoadCallBack = LoadModelComplete }, false, false, DisplayType.ELFN_Mode);
    }

    private void LoadModelComplete(BaseDisplay display)
    {
        // The window can be destroyed while the model loads; the display then has no holder and is
        // released at once.
        if (gameObject == null)
        {
            display.Dispose();
            return;
        }
        var elf = display.GoBase;
        // The parent comes first, since the local position and scale below are measured against
        // it.
        elf.SetParent(elfHolder.Object);
        (elf.Transform.LocalPosition, elf.Transform.LocalScale) = (new(0, -30, -300), new(ElfScale));
        elf.SetLayer(elfHolder.Object.Layer);
        foreach (var part in elf.GetAllBelow<Renderer>(includeInactive: true)) part.OverWidget = elfHolder;
        elf.SetActive(true);
        display.ChangeDire(3);
        WhileOpen.After(0, ElfPlayGuideAction);
    }

    private void ElfPlayGuideAction() => elfNDisplay?.GoBase.GetBelow<ClipAnimation>()?.Play("guide");
}
