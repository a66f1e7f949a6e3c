using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>
/// From the sign-in to the end of the main line by clicks alone: the server sets no stage, and stories, guides, advice and offers all come
/// as they do for a player. This one does what the screen asks for, shuts what is only offered, and else follows the tracker.
/// </summary>
public sealed class FirstEveningRoads : TaskRoad
{
    private const float LongestTask = 900, Patience = 2, Glance = 0.25f;

    /// <summary>More panels than this that wait for a click at once would bury a newcomer.</summary>
    private const int MostAtOnce = 2;

    private static readonly string[] Answers = ["NewTaskView/btn_task", "btn_go", "CopyDetailView/btn_fight", "btn_equip", "btn_know", "btn_close"];

    private readonly HashSet<string> _met = [];

    private static int ButtonsShown => Touchable.LiveIn(MainView.Instance.gameObject!).Count;

    public void A_new_hero_plays_from_the_sign_in_to_the_end_of_the_line()
    {
        WithStories();
        WithGuides();
        WithAdvice();
        WithOffers();
        SignIn();
        var buttons = ButtonsShown;
        while (Tasks.MainTaskId != TaskModel.EndOfTheLine) Finish(Tasks.MainTaskId);
        Station("the end");
        Expect(() => ButtonsShown > buttons + 20 && Hero.Done<Cleared>().Ever >= 5);
        Expect(() => Hero.Goods.Worn.Count(static piece => VoUtils.GetEquiptVo(piece)!.lvl > 10) >= 10);
        Expect(() => _met.IsSupersetOf(["WelcomeView", "StoryView", "GuideView", "GetItemView", "EquipPutOnView", "CopyAwardView", "SkillOpenView"]));
    }

    private void SignIn()
    {
        AtSignIn();
        Type("inp_account", "Newcomer");
        Click("btn_daanniu2");
        See("CartoonView_100");
        while (!IsOpen<RoleCreateView>())
        {
            Click("CartoonView/bg");
            Wait(1);
        }
        Click("btn_enter");
        Arrive(Town);
    }

    private void Finish(uint taskId)
    {
        var (deadline, lastBusy) = (Clock.Time + LongestTask, Clock.Time);
        for (; Tasks.MainTaskId == taskId; Wait(Glance))
        {
            if (Clock.Time > deadline || Me.CurHp == 0)
                Fail($"level {Me.Level} {(Me.CurHp == 0 ? "has fallen" : "is stuck")} at {taskId}: {TaskUtil.GetTaskDescribe(Tasks.CurrentMainTaskVo!)}");
            Look(taskId);
            if (!UIEvents.Enabled || Answer() || IsUnderWay) lastBusy = Clock.Time;
            else if (Clock.Time - lastBusy > Patience)
            {
                TryClick(Row(Tasks.CurrentMainTaskVo!.CanTake ? TaskType.Main : TaskType.Exp));
                lastBusy = Clock.Time;
            }
        }
    }

    /// <summary>Those that close by themselves wait for nobody.</summary>
    private void Look(uint taskId)
    {
        if (Screen.OpenPanels.Where(_met.Add).ToList() is [var top, ..]) Station($"{taskId}-{top}");
        var asking = Screen.Panels.Where(static panel => Screen.NameOf(panel) is not ("MainView" or "MoneyView" or "GetItemView" or "GuideView")
            && Touchable.LiveIn(panel).Count > 0).ToList();
        if (asking.Count > MostAtOnce) Fail($"at {taskId} the player is buried under {string.Join(", ", asking.Select(Screen.NameOf))}");
    }

    /// <summary>Does what the screen asks for, if it asks for anything.</summary>
    private bool Answer()
    {
        if (MapMode.InStory || MapMode.IsChangingScene) return false;
        if (IsOpen<GuideView>() && GuideView.Instance.GetGuideItemTf() is { } pointedAt && TryClick(pointedAt.Object)) return true;
        return Array.Exists(Answers, TryClick);
    }

    private bool TryClick(string what) => new Wanted(what).Find() is { } widget && TryClick(widget);

    /// <summary>Things come and go by themselves here, so what cannot be reached now is left for the next glance.</summary>
    private bool TryClick(SceneObject widget)
    {
        if (!Screen.IsShown(widget) || Roads.Hand.Aim(widget, forDragging: false, out var spot) != null) return false;
        Trip.Hand.Click(spot);
        Trip.Settle();
        return true;
    }
}
