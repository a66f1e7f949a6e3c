using static com.game.module.GoddessLight.GoddessLightMode;

namespace com.game.module.GoddessLight;

/// <summary>What each tick of the light gives, and what it has given so far.</summary>
public abstract partial class BlessingPanel<T> : BaseView<T> where T : BlessingPanel<T>, new()
{
    [Child("adds/{0}/value", 5)] private Label[] adds;
    [Child] private Label exp;

    public override bool isDestroy => true;
    public override int panelID => UIGuideConst.UI_GODNESS_LIGHT;

    private static GoddessLightMode Mode => GoddessLightMode.Instance;

    protected override void Fill()
    {
        foreach (var (source, label) in adds.Index()) label.Text = $"{Mode.Gives((AddType)source)}";
        exp.Text = $"[9d7354]{Word("GoddessLightView_100")}[5b3818]{Mode.exp}";
    }
}

/// <summary>The light of the quiz hall, with how the player has answered.</summary>
[Guide(UIGuideConst.UI_GODNESS_LIGHT)]
public sealed partial class GoddessLightView : BlessingPanel<GoddessLightView>, IEndsWithMap
{
    [Child("quiz/right/value")] private Label right;
    [Child("quiz/wrong/value")] private Label wrong;
    [Child("quiz/rate/value")] private Label rate;
    [Child("quiz/gold")] private Label gold;

    public override string url => "UI/GodnessLight/GodnessLightView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopLayer;

    protected override void Fill()
    {
        base.Fill();
        var quiz = QuizMode.Instance;
        var answers = quiz.bingoNum + quiz.wrongNum;
        right.Text = $"{quiz.bingoNum}";
        wrong.Text = $"{quiz.wrongNum}";
        rate.Text = $"{(answers == 0 ? 0 : (int)((float)quiz.bingoNum / answers * 100))}%";
        gold.Text = $"{Word("GoddessLightView_500")}[5b3818]{quiz.totalGold}";
    }
}

/// <summary>The light of the town, and the way there.</summary>
public sealed partial class GodnessLightMainCityView : BlessingPanel<GodnessLightMainCityView>
{
    [Child] private Button btn_go;

    public override string url => "UI/GodnessLight/GodnessLightMainCityView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    protected override void Init()
    {
        base.Init();
        btn_go.onClick = _ => GoToTown();
    }

    private void GoToTown()
    {
        if (MapParser.Instance.MapId == Town)
        {
            MessageManager.Show(Word("GodnessLightMainCityView_100"));
            return;
        }
        AutoRoad.LeaveFor(Town, () =>
        {
            CloseView();
            AppMap.HeroAi?.SetHalfAi(false);
            MapMode.Instance.changeScene(Town);
        });
    }
}
