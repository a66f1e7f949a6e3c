namespace Proto;

/// <summary>
/// The keys of the request checksum, the same words in the same order as on the server.
/// A server with other keys needs another table here, set before the first connection.
/// </summary>
public static class ChecksumKeys
{
    private const int BodyEntry = 29;

    public static uint[] Table { get; set; } =
    [
        0x1308DB9B, 0xC0FBA8D4, 0x2B666C56, 0xA891BB89, 0xC444D517, 0x4FFB8F74,
        0xE256F107, 0xC763C33B, 0xD2E497B7, 0x7FD4FFBC, 0xC7DD4428, 0xBB8C32A2,
        0xA08203A0, 0x0304EE09, 0x049CECB1, 0xCA40B24D, 0x466FD0E5, 0x025D8D75,
        0xB492EE7F, 0x09030761, 0x583ECAEF, 0x201790DE, 0xDA4E302A, 0xA348B985,
        0x72465957, 0x3A6A4194, 0x4BA72E18, 0x2C8AE211, 0x3D008D4A, 0x72F824C4,
        0xC0844FE5, 0x545C3C40, 0xE93E7C8F, 0xA5DA78E4, 0x9E5315FB, 0xA9CAF2DC,
        0xB2DD0C51, 0x07C3CE93, 0x81B9C01D, 0x5908CCCB, 0x12137886, 0xF49975F1,
        0x20057D96, 0xF78B019D, 0x9C5B72F9, 0x55614902, 0xE3D6ACEF, 0xED3BA679,
        0xDC0F905F, 0xAD255708, 0x719B9B2A, 0xC05FF8BE, 0x694C5E41, 0xA94F6584,
        0xFC7A3B29, 0x649712D5, 0x165E3B18, 0x6F66E201, 0x5A8B0B51, 0x23176352,
    ];

    /// <summary>The key of the checksum that stands before some message bodies, whatever the connection agreed on.</summary>
    public static uint Body => Table[BodyEntry];
}
