namespace com.game.module.main;

/// <summary>Drops a tray with the small gifts, for as long as there is one.</summary>
internal sealed class WelfareButton() : FeatureButton(BarButton.btn_welfare)
{
    private const int Cell = 70, TrayHeight = 62;

    protected override bool IsWanted => InTray > 0;

    private int InTray
    {
        get
        {
            var count = 0;
            foreach (var button in Bar.All)
                if (button is { Row.Place: BarPlace.Welfare, IsShown: true }) count++;
            return count;
        }
    }

    protected override void Open()
    {
        var tray = Node!.Find("panel")!;
        tray.SetActive(!tray.ActiveSelf);
        if (!tray.ActiveSelf) return;
        MainTopRightView.Instance.LetLookAtTray();
        var frame = tray.Get<Sprite>("kuang")!;
        frame.Width = Cell * InTray;
        frame.Height = TrayHeight;
        tray.Get<Grid>("Grid")!.Reposition();
    }
}

/// <summary>The fans' page, which only the Korean edition has.</summary>
internal sealed class CafeButton() : FeatureButton(BarButton.btn_cafe)
{
    protected override bool IsWanted => GameConst.IsKr;

    protected override void Open() => Main.MySDKManager.extFunc("Cafe", "");
}

internal sealed class ChapterButton() : FeatureButton(BarButton.chapter)
{
    protected override bool IsWanted => !MainTopRightView.Instance.IsFighting;
}
