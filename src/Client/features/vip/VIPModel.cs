namespace com.game.module.Vip;

[Unbuilt]
public sealed partial class VIPModel : BaseMode<VIPModel>
{
    public uint exp { get; set; }
    public void UpdateVipAwardl(List<byte> vipIds) { }
}
