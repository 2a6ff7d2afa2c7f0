using Platform.Devices;

namespace Platform.Tests.Files;

public sealed class SystemLanguageTests
{
    [Theory]
    [InlineData("zh_CN.UTF-8", "ChineseSimplified")]
    [InlineData("zh-Hans-SG", "ChineseSimplified")]
    [InlineData("zh-Hant-CN", "ChineseTraditional")]
    [InlineData("zh_HK", "ChineseTraditional")]
    [InlineData("zh", "Chinese")]
    [InlineData("de_AT@euro", "German")]
    [InlineData("en-GB", "English")]
    [InlineData("C.UTF-8", "Unknown")]
    [InlineData("", "Unknown")]
    public void A_code_has_its_name(string code, string name) => Assert.Equal(name, SystemLanguage.Name(code));
}
