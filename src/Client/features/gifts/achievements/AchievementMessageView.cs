/*
 * Shows one achievement as a pop-up that slides down, stays and slides away. AchievementMode makes
 * an instance, stores the texts with Show, queues it in messageList and opens it when its turn
 * comes. Once open, the view leaves the queue and starts its own timer; as it begins to slide out
 * it asks the mode for the next one.
 */
using System.Numerics;

namespace com.game.module.Achievements;

/// <summary>Slides in at the top for a moment to tell of one achievement. Each has an object of its own, so that two can cross.</summary>
public sealed partial class AchievementMessageView : BaseView<AchievementMessageView>
{
    private const int Index = 900000;
    /// <summary>
    /// Seconds. Stay runs from the opening and so includes the slide in: 1.5 less 0.5 leaves one
    /// second at rest.
    /// </summary>
    private const float Stay = 1.5f, Slide = 0.5f;
    private static readonly Vector3 upPos = Vector3.Zero, downPos = new(0, -84, 0);

    [Child("top/container")] private SceneObject container;
    [Child("top/container/name")] private Label lab_name;
    [Child("top/container/condition")] private Label lab_condition;
    [Child("top/container/icon")] private Sprite sp_icon;

    private string name = "", condition = "";
    private uint icon;

    public override string url => "UI/Achievement/AchievementMessageView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;
    public override bool isDestroy => true;
    public override bool IsCloseCantrol => false;
    public override bool waiting => false;

    /// <summary>
    /// Only stores the values, as the labels are not filled until the view has opened; returning
    /// the view lets the caller queue it in the same expression.
    /// </summary>
    public AchievementMessageView Show(string name, string condition, uint icon)
    {
        this.name = name;
        this.condition = condition;
        this.icon = icon;
        return this;
    }

    protected override void HandleAfterOpenView()
    {
        gameObject!.Get<Panel>()!.Depth = Index;
        lab_name.Text = name;
        lab_condition.Text = condition;
        if (icon != 0) sp_icon.SetItemIcon(icon);
        Move(upPos, downPos, toAlpha: 1);
        // Must happen before ShowNextMessage is called, which opens the first in the list and
        // would otherwise pick this view again.
        AchievementMode.Instance.messageList.Remove(this);
        WhileOpen.After(Stay, MyCloseView);
    }

    private void MyCloseView()
    {
        Move(downPos, upPos, toAlpha: 0);
        WhileOpen.After(Slide, CloseView);
        // Asked for at the start of the slide out, not after it, so the next can come in while
        // this one leaves.
        AchievementMode.Instance.ShowNextMessage();
    }

    private void Move(Vector3 from, Vector3 to, float toAlpha)
    {
        TweenUtils.AddTweenPositionComponent(container, from, to, Slide, run: true);
        // The start is the opposite of the target: toAlpha 1 fades from 0 to 1, and 0 fades from 1
        // to 0.
        TweenUtils.AddTweenAlphaComponent(gameObject!, 1 - toAlpha, toAlpha, Slide, run: true);
    }
}
