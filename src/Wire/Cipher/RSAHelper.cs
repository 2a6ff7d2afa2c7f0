namespace CryptoUtility;

public static class RSAHelper
{
    /// <param name="encryptString">Blocks in hexadecimal, joined by @.</param>
    /// <param name="key">Length of the exponent (one byte), exponent and modulus, in Base64.</param>
    [Unbuilt] public static string DecryptString(string encryptString, string key) => "";
}
