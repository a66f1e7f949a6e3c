namespace com.game.module.test;

/// <summary>One widget of each kind, for trying out new ones. Nothing in the game opens it.</summary>
public sealed partial class FastGUITestView : BaseView<FastGUITestView>
{
    [Child] private Button btn_hc;
    [Child] private Slider sld_ls;
    [Child] private Toggle ckb_nn;
    [Child] private TextInput inp_1;
    [Child] private Button btn_zlbb;

    public override string url => "UI/FastGUITest/FastGUITestView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    protected override void Init() => btn_hc.onClick = _ =>
    {
        Log.Info($"{sld_ls.Value} {ckb_nn.Value} {inp_1.Text}");
        CloseView();
    };
}
