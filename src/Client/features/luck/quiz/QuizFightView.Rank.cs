namespace com.game.module.Quiz;

// The panel at the side: the best three, and the player's own figures.
public sealed partial class QuizFightView
{
    private const float SlidOut = -190;

    [Child("rank/btn_open")] private Button btn_open;
    [Child("rank/container")] private SceneObject container;
    [Child("rank/container/grid/{0}", 3)] private SceneObject[] leaders;
    [Child("rank/container/rank")] private Label rank;
    [Child("rank/container/score")] private Label score;
    [Child("rank/container/gold")] private Label gold;
    [Child("rank/container/exp")] private Label exp;
    [Child("rank/container/follow")] private Button follow;
    [Child("rank/container/addition")] private Button addition;

    private bool isRankOpen = true;

    private void InitRank()
    {
        btn_open.onClick = _ => SlideRank();
        addition.onClick = static _ => GoddessLightView.Instance.OpenView();
        follow.onClick = static _ =>
        {
            if (Mode.rankList is not [] && Mode.myRank != 1) QuizControl.Instance.Send_46_5(Mode.followState == 0 ? QuizMode.Follows : default);
        };
    }

    private void SlideRank()
    {
        isRankOpen = !isRankOpen;
        btn_open.FindChild("background")!.Transform.LocalEuler = new(0, 0, isRankOpen ? 0 : 180);
        Tweens.MoveLocal(container, container.Transform.LocalPosition with { X = isRankOpen ? 0 : SlidOut }, 0.3f);
    }

    private void ShowRank()
    {
        foreach (var (i, row) in leaders.Index())
        {
            var leader = Mode.rankList.ElementAtOrDefault(i);
            row.Get<Label>("name")!.Text = leader == null ? "" : Verbatim(leader.name);
            row.Get<Label>("score")!.Text = $"{leader?.score}";
        }
        ShowScore();
    }

    private void ShowScore()
    {
        rank.Text = Word("QuizFightView_1800") + Mode.myRank;
        score.Text = Word("QuizFightView_1900") + Mode.bingoNum;
        exp.Text = Word("QuizFightView_2000") + GoddessLightMode.Instance.exp;
        gold.Text = Word("QuizFightView_2100") + Mode.totalGold;
    }

    private void ShowFollowing() => follow.label!.Text = Word(Mode.followState != 0 ? "QuizFightView_2300" : "QuizFightView_2200");
}
