/*
 * Holds VIP values as plain properties: setting one announces nothing, and UpdateVipAwardl leaves
 * them as they are.
 */
namespace com.game.module.Vip;

[Unbuilt]
public sealed partial class VIPModel : BaseMode<VIPModel>
{
    public uint exp { get; set; }
    public void UpdateVipAwardl(List<byte> vipIds) { }
    public const int UPDATE_VIP_INFO = 1, UPDATE_VIPSUP_INFO = 2;
    public bool isShowSup { get; set; }
    public uint enjoyVipRemainTime { get; set; }
}
