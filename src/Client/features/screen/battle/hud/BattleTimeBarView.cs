namespace com.game.module.Battle;

/// <summary>The time left on a map, beside the exit.</summary>
public sealed class BattleTimeBarView
{
    /// <summary>They are shown in red.</summary>
    public const int LastSeconds = 10;

    private const float ReportEvery = 2;

    private readonly Label label;
    private double lastReport;

    public BattleTimeBarView(SceneObject time)
    {
        label = time.Get<Label>()!;
        label.Text = "";
    }

    /// <summary>While it is not enabled, it hides again at each update.</summary>
    public bool enble { get; private set; } = true;

    /// <summary>With the length of the fight set, the time survived counts towards clearing it.</summary>
    public int timeTotal { get; set; }

    public void initData() => SetActive(false);

    public void SetActive(bool boo) => label.Object.SetActive(boo);

    public void setEnble(bool boo)
    {
        enble = boo;
        if (!boo) SetActive(false);
    }

    public void update(int leftTime)
    {
        if (!enble)
        {
            SetActive(false);
            return;
        }
        updateLabal(leftTime);
        if (timeTotal < 1 || Clock.Time - lastReport < ReportEvery) return;
        lastReport = Clock.Time;
        CopyClearManager.Instance.addCopyClearData(CopyClearDataType.TYPE_LIVE_TIME, (uint)Math.Max(timeTotal - leftTime, 0), MeVo.instance.CurHp);
    }

    public void updateLabal(int _leftSecond)
    {
        var (minutes, seconds) = Math.DivRem(Math.Max(_leftSecond, 0), 60);
        label.Text = $"{minutes:00}:{seconds:00}";
        label.Color = _leftSecond < LastSeconds ? ColorConst.red : Color.White;
    }

    public void setStarLight(SceneObject star, bool boo)
    {
        star.Find("star2")?.SetActive(boo);
        star.Find("star1")?.SetActive(!boo);
    }
}
