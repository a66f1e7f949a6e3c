namespace com.game.module.Trump;

/// <summary>A card that slides into another panel's template and out again.</summary>
public abstract class TrumpCard
{
    protected SceneObject gameObject { get; set; } = null!;

    protected TweenPlay? tweenPlay => gameObject.Get<TweenPlay>();

    public virtual void PlayForward() => tweenPlay?.PlayForward();

    public virtual void PlayReverse() => tweenPlay?.PlayReverse();
}

/// <summary>The attributes that a treasure has.</summary>
public sealed class TrumpPropertyView : TrumpCard
{
    /// <param name="ziZhiTipsGo">Shown while the card's question mark is held.</param>
    public void initView(SceneObject go, SceneObject ziZhiTipsGo)
    {
        gameObject = go;
        go.Get<Button>("content/attr/zizhi/btn_tips")!.onPress = (_, isDown) => ziZhiTipsGo.SetActive(isDown);
    }

    public void SetPetProperty(TrumpVo trump)
    {
        gameObject.Get<Label>("content/title1")!.Text = Word("TrumpPropertyView_100");
        gameObject.Get<Label>("content/title2")!.Text = Word("TrumpPropertyView_200");
        gameObject.Get<Label>("content/attr/txt")!.Text = string.Concat(trump.Told().Select(static one => TrumpWords.Line(one.Key, one.Value)));
    }

    /// <summary>It keeps no treasure that would have to be forgotten.</summary>
    public void clear() { }
}

/// <summary>A treasure's name, skills and model. The model waits until the card has come in.</summary>
public sealed class TrumpPicView : TrumpCard
{
    /// <summary>A card for a panel to put into its own template.</summary>
    public const string Template = "UI/Trump/TrumpPicView.assetbundle";

    private const int SkillSlots = 4;

    private static readonly StagePose Pose = new(Scale: 200) { Aside = 25 };

    private TrumpVo? currentTrumpVo;

    private ModelStage modelContianer => gameObject.Get<ModelStage>("modelContianer")!;

    public void initView(SceneObject go)
    {
        gameObject = go;
        modelContianer.Get<UIWidgetContainer>()!.onClick = _ => modelContianer.PlayOnce("arder1");
    }

    public void SetView(TrumpVo trump)
    {
        currentTrumpVo = trump;
        gameObject.Get<Label>("txtname")!.Text = TrumpLogic.GetPetName(trump.trumpId);
        var skills = trump.normalSkillList.Select(static skill => skill.skillInfo).Prepend(trump.Talent()).ToList();
        for (var i = 0; i < SkillSlots; i++) gameObject.Get<Sprite>($"jineng/{i + 1}/icon")!.SpriteName = $"{skills.ElementAtOrDefault(i)?.icon}";
        modelContianer.Object.SetActive(false);
        if (gameObject.Get<PositionTween>() is not { } slide || gameObject.Transform.LocalPosition == slide.To) ShowModel();
    }

    public override void PlayForward()
    {
        tweenPlay?.OnEnd.Add(ShowModel, once: true);
        base.PlayForward();
    }

    public override void PlayReverse()
    {
        tweenPlay?.OnEnd.Remove(ShowModel); // a card that turns back on its way in
        modelContianer.Object.SetActive(false);
        base.PlayReverse();
    }

    public void clear()
    {
        modelContianer.Clear();
        currentTrumpVo = null;
    }

    private void ShowModel()
    {
        modelContianer.Object.SetActive(true);
        if (currentTrumpVo != null && modelContianer.Display == null) modelContianer.ShowTreasure(currentTrumpVo, Pose);
    }
}
